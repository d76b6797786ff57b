/*
 * Mirrors what the steered TV has queued and is playing: the playlist, the current work with its
 * channel, and a swiper position to force. Each of the three setters replaces its part whole and
 * leaves the others alone. Steering another display, resetting the queue and the shared reset all
 * bring back the same empty state.
 */
import type { Artwork } from '@/models/artwork';
import type { QueueChannel, QueuedArtwork } from '@/models/queue';

import { createAction, createReducer } from './build-slice';
import { setCurrent } from './remote';
import { reset } from './reset';

/** The app's copy of the queue that the steered TV app plays. */
export interface AaTvPlayerState {
  playlist: { channels: QueueChannel[]; artworks: Artwork[] };
  currentArtwork: QueuedArtwork | null;
  currentChannel: QueueChannel | null;
  /**
   * Null forces nothing, while 0 is an index like the others, so compare with null instead of
   * testing for truthiness.
   */
  forceSwiperIndex: number | null;
}

const initialState: AaTvPlayerState = {
  playlist: { channels: [], artworks: [] },
  currentArtwork: null,
  currentChannel: null,
  forceSwiperIndex: null,
};

export const setPlaylist = createAction<AaTvPlayerState['playlist']>('SET_AA_TV_PLAYLIST');
export const setCurrentVideo = createAction<{ artwork: QueuedArtwork | null; channel: QueueChannel | null }>(
  'SET_AA_TV_CURRENT_VIDEO',
);
export const forceChangeSwiperIndex = createAction<number | null>('FORCE_CHANGE_AA_TV_SWIPER_INDEX');
export const resetQueue = createAction('RESET_AA_TV_QUEUE');

export const aaTvPlayerReducer = createReducer(initialState, (on) => {
  on(setPlaylist, (state, playlist) => ({ ...state, playlist }));
  // Both values come in one payload and both are written, so passing null for either clears it.
  on(setCurrentVideo, (state, { artwork, channel }) => ({
    ...state,
    currentArtwork: artwork,
    currentChannel: channel,
  }));
  on(forceChangeSwiperIndex, (state, forceSwiperIndex) => ({ ...state, forceSwiperIndex }));
  // The queue belongs to the previous TV.
  on(setCurrent, () => initialState);
  on(resetQueue, () => initialState);
  on(reset, () => initialState);
});
