import type { Artwork } from '@/models/artwork';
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
