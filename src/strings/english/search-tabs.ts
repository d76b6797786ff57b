export const searchTabs = {
  overview: 'Overview',
  artworks: 'Artworks',
  artcasts: 'Artcasts',
  catalogs: 'Catalogs',
  artists: 'Artists',
  members: 'Members',
};
