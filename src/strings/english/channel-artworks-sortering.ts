/**
 * Names two ways to arrange a channel's artworks: by order or by artist.
 */
export const channelArtworksSortering = {
  byOrder: 'Sort by artworks order',
  byArtist: 'Group artworks by their artists',
};
