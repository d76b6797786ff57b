export const recentlyPlayed = {
  recentlyChannels: 'Recently Played Channels',
  recentlyArtworks: 'Recently Played Artworks',
  recentlyArtcasts: 'Recently Played Artcasts',
  recentlyPlaylists: 'Recently Played Playlists',
  recentlyCatalogs: 'Recently Played Catalogs',
  recentlyPlayed: 'Recently Played Art',
  artcastsAndCatalogs: 'Artcasts / Catalogs',
  artworks: 'Artworks',
};
