export const userTabs = {
  about: 'About',
  overview: 'Overview',
  artcasts: 'Artcasts',
  playlists: 'Playlists',
  catalogs: 'Catalogs',
  vault: 'Vault',
  favorites: 'Saved',
  portfolio: 'Portfolio',
  displays: 'Displays',
};
