/**
 * Texts for a catalog, from its curator credit to adding and removing it.
 */
export const catalogPage = {
  curatedBy: 'Curated by',
  addCatalog: 'Add Catalog',
  featured: 'Featured',
  portrait: 'Portrait',
  subscribed: 'Remove',
};
