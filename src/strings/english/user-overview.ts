export const userOverview = {
  portfolio: 'My Portfolio',
  vault: 'My Vault',
  favoriteArtworks: 'My Saved Artworks',
  catalogs: 'My Catalogs',
  morePlaylists: 'More Playlists',
  moreArtcasts: 'More Artcasts',
  artworks: 'Artworks',
};
