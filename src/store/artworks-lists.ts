import { APP_CONTEXTS, type AppContext } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import { withoutId } from '@/models/by-id';

import { createAction, createReducer } from './build-slice';
import { forgetArtwork } from './forget-artwork';
import { reset } from './reset';
import type { RootState } from './store';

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
export const addAwsToAllAwsList = createAction<Artwork[]>('ADD_AWS_TO_ALL_AWS_LIST');
export const setFeaturedAwsList = createAction<Artwork[]>('SET_FEATURED_AWS_LIST');
export const addAwsToFeaturedAwsList = createAction<Artwork[]>('ADD_AWS_TO_FEATURED_AWS_LIST');
export const setLatestAwsList = createAction<Artwork[]>('SET_LATEST_AWS_LIST');
export const addAwsToLatestAwsList = createAction<Artwork[]>('ADD_AWS_TO_LATEST_AWS_LIST');
export const setDynamicAwsByTheme = createAction<DynamicList>('SET_DYNAMIC_AWS_BY_THEME');
export const addDynamicAwsByTheme = createAction<DynamicList>('ADD_DYNAMIC_AWS_BY_THEME');

export const artworksListsReducer = createReducer(initialState, (on) => {
  on(setAllAwsList, (state, allAwsList) => ({ ...state, allAwsList }));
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
  on(addDynamicAwsByTheme, (state, { key, data }) => ({ ...state, [key]: [...(state[key] ?? []), ...data] }));
  on(
    forgetArtwork,
    (state, id) =>
      Object.fromEntries(
        Object.entries(state).map(([key, list]) => [key, list && withoutId(list, id)]),
      ) as ArtworksListsState,
  );
  on(reset, () => initialState);
});

const { DISCOVER, COLLECT, SEARCH } = APP_CONTEXTS;
const NO_ARTWORKS: Artwork[] = [];

/** The list that a screen of Discover, Collect or Search shows; absent while a dynamic one isn't loaded. */
export function selectCollectAws(
  { artworksLists }: RootState,
  context?: AppContext,
  dynamicAwsKey = '',
): Artwork[] | undefined {
  switch (context) {
    case DISCOVER.DISCOVER_FEATURED_ARTWORKS:
    case COLLECT.COLLECT_FEATURED_ARTWORKS:
      return artworksLists.featuredAwsList;
    case SEARCH.SEARCH_ARTWORKS:
    case DISCOVER.DISCOVER_ALL_ARTWORKS:
    case COLLECT.COLLECT_ALL_ARTWORKS:
      return artworksLists.allAwsList;
    case DISCOVER.DISCOVER_LATEST_ARTWORKS:
    case COLLECT.COLLECT_LATEST_ARTWORKS:
      return artworksLists.latestAwsList;
    case SEARCH.SEARCH_DYNAMIC_ARTWORKS:
    case COLLECT.COLLECT_DYNAMIC_ARTWORKS:
      return artworksLists[dynamicAwsKey];
    default:
      return NO_ARTWORKS;
  }
}
