import { createAction, createReducer } from './build-slice';

export interface ArtTourState {
  muted: boolean;
}

const initialState: ArtTourState = { muted: false };

export const setArtTourMuted = createAction<boolean>('SET_ART_TOUR_MUTED');

export const artTourReducer = createReducer(initialState, (on) => {
  on(setArtTourMuted, (state, muted) => ({ ...state, muted }));
});
