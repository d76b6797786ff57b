import type { Artwork } from '@/models/artwork';
import { withNews } from '@/models/record-news';

import { createAction, createReducer } from './build-slice';
import { recordNews } from './record-news';
import { reset } from './reset';

/** The artwork lists of Search and Collect; filtered ones stand under keys that the screens make up. */
export interface ArtworksListsState {
  allAwsList: Artwork[];
  latestAwsList: Artwork[];
  featuredAwsList: Artwork[];
  [dynamicKey: string]: Artwork[] | undefined;
}

interface DynamicList {
  key: string;
  data: Artwork[];
}

const initialState: ArtworksListsState = { allAwsList: [], latestAwsList: [], featuredAwsList: [] };

export const setAllAwsList = createAction<Artwork[]>('SET_ALL_AWS_LIST');
export const setFeaturedAwsList = createAction<Artwork[]>('SET_FEATURED_AWS_LIST');
export const setLatestAwsList = createAction<Artwork[]>('SET_LATEST_AWS_LIST');
export const setDynamicAwsByTheme = createAction<DynamicList>('SET_DYNAMIC_AWS_BY_THEME');

export const artworksListsReducer = createReducer(initialState, (on) => {
  on(setAllAwsList, (state, allAwsList) => ({ ...state, allAwsList }));
  on(setFeaturedAwsList, (state, featuredAwsList) => ({ ...state, featuredAwsList }));
  on(setLatestAwsList, (state, latestAwsList) => ({ ...state, latestAwsList }));
  on(setDynamicAwsByTheme, (state, { key, data }) => ({ ...state, [key]: data }));
  on(recordNews, withNews);
  on(reset, () => initialState);
});
