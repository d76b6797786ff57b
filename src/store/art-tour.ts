/*
 * Holds two view switches of the art tour, which starts in full screen with sound. Each action
 * sets its value outright, so repeating it changes nothing, and there is no rule for the shared
 * reset.
 */
import { createAction, createReducer } from './build-slice';

export interface ArtTourState {
  /** Works fill the whole screen; otherwise they are fitted into it. */
  fullscreen: boolean;
  muted: boolean;
}

const initialState: ArtTourState = { fullscreen: true, muted: false };

export const setArtTourFullscreen = createAction<boolean>('SET_ART_TOUR_FULLSCREEN');
export const setArtTourMuted = createAction<boolean>('SET_ART_TOUR_MUTED');

export const artTourReducer = createReducer(initialState, (on) => {
  on(setArtTourFullscreen, (state, fullscreen) => ({ ...state, fullscreen }));
  on(setArtTourMuted, (state, muted) => ({ ...state, muted }));
});
