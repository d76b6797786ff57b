/*
 * Stores artwork lists that grow in steps: three under fixed names and others under keys given at
 * run time. For each list, one action replaces it and another appends to it, so a caller starts
 * with the first and goes on with the second. News about a record goes through withNews, and the
 * shared reset empties everything.
 */
import type { Artwork } from '@/models/artwork';
import { withNews } from '@/models/record-news';

import { createAction, createReducer } from './build-slice';
import { recordNews } from './record-news';
import { reset } from './reset';

/** The artwork lists of Search and Collect; filtered ones have keys that the screens choose. */
export interface ArtworksListsState {
  allAwsList: Artwork[];
  latestAwsList: Artwork[];
  featuredAwsList: Artwork[];
  /**
   * Filtered lists sit beside the fixed ones in one object, so a key such as "allAwsList" would
   * address the fixed list. A key that was never filled reads as undefined.
   */
  [dynamicKey: string]: Artwork[] | undefined;
}

interface DynamicList {
  key: string;
  data: Artwork[];
}

const initialState: ArtworksListsState = { allAwsList: [], latestAwsList: [], featuredAwsList: [] };

export const setAllAwsList = createAction<Artwork[]>('SET_ALL_AWS_LIST');
export const addAwsToAllAwsList = createAction<Artwork[]>('ADD_AWS_TO_ALL_AWS_LIST');
export const setFeaturedAwsList = createAction<Artwork[]>('SET_FEATURED_AWS_LIST');
export const addAwsToFeaturedAwsList = createAction<Artwork[]>('ADD_AWS_TO_FEATURED_AWS_LIST');
export const setLatestAwsList = createAction<Artwork[]>('SET_LATEST_AWS_LIST');
export const addAwsToLatestAwsList = createAction<Artwork[]>('ADD_AWS_TO_LATEST_AWS_LIST');
export const setDynamicAwsByTheme = createAction<DynamicList>('SET_DYNAMIC_AWS_BY_THEME');
export const addDynamicAwsByTheme = createAction<DynamicList>('ADD_DYNAMIC_AWS_BY_THEME');

export const artworksListsReducer = createReducer(initialState, (on) => {
  on(setAllAwsList, (state, allAwsList) => ({ ...state, allAwsList }));
  // Order is kept and repeats aren't looked for: ids [1, 2] followed by [2, 3] give [1, 2, 2, 3].
  on(addAwsToAllAwsList, (state, more) => ({ ...state, allAwsList: [...state.allAwsList, ...more] }));
  on(setFeaturedAwsList, (state, featuredAwsList) => ({ ...state, featuredAwsList }));
  on(addAwsToFeaturedAwsList, (state, more) => ({
    ...state,
    featuredAwsList: [...state.featuredAwsList, ...more],
  }));
  on(setLatestAwsList, (state, latestAwsList) => ({ ...state, latestAwsList }));
  on(addAwsToLatestAwsList, (state, more) => ({
    ...state,
    latestAwsList: [...state.latestAwsList, ...more],
  }));
  on(setDynamicAwsByTheme, (state, { key, data }) => ({ ...state, [key]: data }));
  // A key that doesn't exist yet counts as an empty list, so appending also works as the first
  // load.
  on(addDynamicAwsByTheme, (state, { key, data }) => ({ ...state, [key]: [...(state[key] ?? []), ...data] }));
  on(recordNews, withNews);
  // The initial state has no filtered keys, so returning it drops those lists altogether.
  on(reset, () => initialState);
});
