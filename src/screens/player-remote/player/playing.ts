import type { CurrentStatus, PlaylistArtwork, PlaylistChannel } from '@/models/display';
import type { RootState } from '@/store/store';

/** Position of a work in a player's list. */
export interface QueuePlace {
  /** Id of its channel. */
  parentID: number;
  /** Id of its set, if any. */
  setID: number | null;
}

const isSame = (a: number | undefined, b: number | undefined) =>
  a !== undefined && b !== undefined && Math.abs(a) === Math.abs(b);

/** The channel that the player was sent but doesn't hold; null while it plays its own list. */
export const selectPreview = ({ remote }: RootState) =>
  remote.status.current_status?.CurContentType === 'discover' ? remote.externalData : null;

/** Whether the player shows this work, from this place. */
export function isWorkPlaying(
  status: CurrentStatus | undefined,
  isPreview: boolean,
  { original_id, fromDiscover = false }: Pick<PlaylistArtwork, 'original_id' | 'fromDiscover'>,
  { parentID, setID }: QueuePlace,
): boolean {
  if (!status || !isSame(original_id, status.CurItem) || fromDiscover !== isPreview) return false;
  const isInSet = Boolean(setID) && setID === status.CurCollection;
  return isInSet || ((!setID || setID < 0) && status.CurChannel === parentID);
}

/** Whether the player is playing this channel of its list. */
export function isChannelPlaying(
  status: CurrentStatus | undefined,
  isPreview: boolean,
  { original_id, artworks = [], fromDiscover = false }: PlaylistChannel,
): boolean {
  if (status?.CurChannel !== original_id || fromDiscover !== isPreview) return false;
  return artworks.some((entry) =>
    entry.is_artwork
      ? isSame(entry.original_id, status.CurItem)
      : entry.original_id === status.CurCollection &&
        entry.artworks.some((work) => isSame(work.original_id, status.CurItem)),
  );
}

/** The work that the player reports, with its channel; if several match, the last one. */
export function findPlayingWork(playlist: PlaylistChannel[] | undefined, id: number | undefined) {
  const found = (playlist ?? []).flatMap(({ original_id: parentID, artworks = [] }) =>
    artworks
      .flatMap((entry) => (entry.is_artwork ? entry : entry.artworks))
      .filter((work) => isSame(work.original_id, id))
      .map((work) => ({ work, parentID })),
  );
  return found.at(-1);
}
