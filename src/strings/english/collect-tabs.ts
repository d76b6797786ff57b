/**
 * Tab titles that split a collection into single artworks and catalogs.
 */
export const collectTabs = {
  artworks: 'Artworks',
  catalogs: 'Catalogs',
};
