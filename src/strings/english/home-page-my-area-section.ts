export const homePageMyAreaSection = {
  catalogs: 'My Catalogs',
  portfolio: 'My Portfolio',
  unlockeedArtcasts: 'Saved Artcasts',
  vault: 'My Vault',
  favorites: 'My Saved Artworks',
  curatedBy: 'Curated by',
};
