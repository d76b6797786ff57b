import type { PlaylistChannel } from './display';

export interface PlaylistPath {
  channelIndex: number;
  /** The place of the set that holds the work; false when the work stands in the channel itself. */
  setIndex: number | false;
  awIndex: number;
}

/** Where a work stands in the list that an older player reports; nothing when it isn't there. */
export function getAWPathInPlaylist(
  playlist: PlaylistChannel[],
  artworkId: number,
  channelId: number,
  setId: number | null = null,
): PlaylistPath | undefined {
  const channelIndex = playlist.findIndex((channel) => channel.original_id === channelId);
  const entries = playlist[channelIndex]?.artworks ?? [];
  if (setId === null) {
    const awIndex = entries.findIndex((entry) => entry.original_id === artworkId);
    return awIndex < 0 ? undefined : { channelIndex, setIndex: false, awIndex };
  }
  const setIndex = entries.findIndex((entry) => entry.original_id === setId);
  const set = entries[setIndex];
  const awIndex =
    set && !set.is_artwork ? set.artworks.findIndex((work) => work.original_id === artworkId) : -1;
  return awIndex < 0 ? undefined : { channelIndex, setIndex, awIndex };
}
