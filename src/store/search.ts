import { withNews } from '@/models/record-news';

import { createAction, createReducer } from './build-slice';
import { recordNews } from './record-news';
import { reset } from './reset';

const RECENT_SEARCHES_LIMIT = 5;

/** A result that the person opened: the record itself, with the kind of screen that it opens. */
export interface RecentSearch {
  itemType: 'artwork' | 'artcast' | 'catalog' | 'member';
  id: number;
  [field: string]: unknown;
}

export interface SearchState {
  /** Newest first. */
  recentSearches: RecentSearch[];
  searchSuggestions: string[];
}

const initialState: SearchState = { recentSearches: [], searchSuggestions: [] };

export const addToRecentSearches = createAction<RecentSearch>('ADD_TO_RECENT_SEARCHES');
/** Takes the key that `getRecentSearchKey` gives. */
export const removeFromRecentSearches = createAction<string>('REMOVE_FROM_RECENT_SEARCHES');
export const setSearchSuggestions = createAction<string[]>('SET_SEARCH_SUGGESTIONS');

/** An artwork and a member may share an id. */
export const getRecentSearchKey = ({ itemType, id }: RecentSearch) => `${itemType}-${id}`;

export const searchReducer = createReducer(initialState, (on) => {
  on(addToRecentSearches, (state, item) => {
    const key = getRecentSearchKey(item);
    if (state.recentSearches.some((held) => getRecentSearchKey(held) === key)) return state;
    return { ...state, recentSearches: [item, ...state.recentSearches].slice(0, RECENT_SEARCHES_LIMIT) };
  });
  on(removeFromRecentSearches, (state, key) => ({
    ...state,
    recentSearches: state.recentSearches.filter((held) => getRecentSearchKey(held) !== key),
  }));
  on(setSearchSuggestions, (state, searchSuggestions) => ({ ...state, searchSuggestions }));
  on(recordNews, withNews);
  on(reset, () => initialState);
});
