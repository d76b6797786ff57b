export const userAboutPage = {
  edit: 'Edit',
  favoriteArtworks: 'My Saved Artworks',
  favoriteMembers: 'My Followed Members',
  favoriteGenres: 'My Saved Genres',
  portfolio: 'My Portfolio',
  addedArtcasts: 'Saved Artcasts',
  artcastsCreated: 'My Playlists',
  addedCatalogs: 'Added Catalogs',
  myVault: 'My Vault',
};
