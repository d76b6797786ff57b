import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getUnsortedChannelAWIds } from '@/models/channel-artworks';
import { selectTvPlaying } from '@/store/queue-selectors';
import type { RootState } from '@/store/store';

interface QueuePlace {
  artworkId?: number | string | null;
  channelId?: number | string | null;
}

/** The current work of the app's own queue, or of the controlled TV's. */
export function getPlaying(state: RootState, isAATV = false): QueuePlace {
  const { currentArtwork, currentChannel } = state.videoPlayer;
  if (!isAATV) return { artworkId: currentArtwork, channelId: currentChannel };
  const playing = selectTvPlaying(state);
  return { artworkId: playing?.id, channelId: playing?.channelID };
}

/** Players send some ids as strings; works without a channel have no channel id. */
const isSame = (a: QueuePlace['channelId'], b: QueuePlace['channelId']) =>
  String(a ?? '') === String(b ?? '');

/** The works of a section that can be removed: all but the current one. */
export const withoutPlaying = (artworks: Artwork[], channelId: number | undefined, playing: QueuePlace) =>
  artworks.filter(({ id }) => !isSame(id, playing.artworkId) || !isSame(channelId, playing.channelId));

/**
 * Whether a queue's section still has the same works as its channel, since works may have been moved in or out. Order
 * doesn't matter: queues split up sets.
 */
export function holdSameWorks(section?: Channel, whole?: Channel) {
  const queued = new Set(getUnsortedChannelAWIds(section));
  const ids = getUnsortedChannelAWIds(whole);
  return queued.size === ids.length && ids.every((id) => queued.has(id));
}
