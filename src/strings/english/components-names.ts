/**
 * Holds the readable name of a component, kept apart from its key.
 */
export const componentsNames = {
  catalog: 'Catalog',
};
