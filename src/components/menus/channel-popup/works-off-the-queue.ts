import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { getUnsortedChannelAWIds } from '@/models/channel-artworks';
import { selectTvPlaying } from '@/store/queue-selectors';
import type { RootState } from '@/store/store';

interface QueuePlace {
  artworkId?: number | string | null;
  channelId?: number | string | null;
}

/** What plays in the app's own queue, or in the one of the TV that it steers. */
export function getPlaying(state: RootState, isAATV = false): QueuePlace {
  const { currentArtwork, currentChannel } = state.videoPlayer;
  if (!isAATV) return { artworkId: currentArtwork, channelId: currentChannel };
  const playing = selectTvPlaying(state);
  return { artworkId: playing?.id, channelId: playing?.channelID };
}

/** Players send some ids as texts; loose works have no channel. */
const isSame = (a: QueuePlace['channelId'], b: QueuePlace['channelId']) =>
  String(a ?? '') === String(b ?? '');

/** The works of a section that may leave the queue: all but the one that plays. */
export const withoutPlaying = (artworks: Artwork[], channelId: number | undefined, playing: QueuePlace) =>
  artworks.filter(({ id }) => !isSame(id, playing.artworkId) || !isSame(channelId, playing.channelId));

/**
 * A queue's section may have lost works, or got others: then it isn't the channel that its page would show. Queues
 * also take sets apart, so all works count, wherever they stand.
 */
export function holdSameWorks(section?: Channel, whole?: Channel) {
  const queued = new Set(getUnsortedChannelAWIds(section));
  const ids = getUnsortedChannelAWIds(whole);
  return queued.size === ids.length && ids.every((id) => queued.has(id));
}
