export const memberTabs = {
  about: 'About',
  artworks: 'Artworks',
  artcasts: 'Artcasts',
  catalogs: 'Catalogs',
  playlists: 'Playlists',
};
