import { createAction, createReducer } from './build-slice';

export interface LandingLoaderState {
  /** Covers the sign-up and login screens while a social sign-in runs. */
  loading: boolean;
}

const initialState: LandingLoaderState = { loading: false };

export const setLandingLoader = createAction<boolean>('SET_LANDING_LOADER');

export const landingLoaderReducer = createReducer(initialState, (on) => {
  on(setLandingLoader, (_, loading) => ({ loading }));
});
