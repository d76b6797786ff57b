/**
 * Texts for putting artworks into a playlist: finding one or creating and naming a new one, then
 * the confirmation. Short pieces such as `add` and `artworksToPlaylist` read on from each other.
 */
export const addToPlaylistModal = {
  add: 'Add',
  artworksToPlaylist: 'Artwork(s) to a Playlist',
  create: 'Create',
  createNewPlaylist: 'Create new Playlist',
  addTo: 'Add to',
  playlist: 'Playlist',
  giveYourPlaylistAName: 'Give Your Playlist a Name',
  playlistCreated: 'Playlist Created',
  addedToPlaylist: 'Added to Playlist',
  newPlaylistNamePlaceholder: 'Playlist Name',
  playlistSearchPlaceholder: 'Find Playlist',
  nothingFound: 'Looks like no playlists were found…',
};
