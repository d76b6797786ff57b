/**
 * Gives each channel type the name that people read.
 */
export const channelTypes = {
  artcast: 'Devozor',
  catalog: 'Catalog',
};
