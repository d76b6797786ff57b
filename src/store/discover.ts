/*
 * Holds a list of artcasts and a flag that says whether it has been loaded. The list can be set
 * whole, extended, updated in place or thinned out by id. Setting it doesn't raise the flag, which
 * has an action of its own, so a loader dispatches both. News about a record goes through
 * withNews, and the shared reset empties the list and lowers the flag.
 */
import type { Channel } from '@/models/channel';
import { withNews } from '@/models/record-news';

import { createAction, createReducer } from './build-slice';
import { recordNews } from './record-news';
import { reset } from './reset';

/** The artcasts that Home features and the art tour plays. */
export interface DiscoverState {
  artcasts: Channel[];
  /**
   * Tells a loaded list that is empty from one that hasn't arrived.
   */
  artcastsLoaded: boolean;
}

const initialState: DiscoverState = { artcasts: [], artcastsLoaded: false };

export const setDiscoverArtcasts = createAction<Channel[]>('SET_DISCOVER_ARTCASTS');
export const addDiscoverArtcast = createAction<Channel>('ADD_DISCOVER_ARTCAST');
export const updateDiscoverArtcast = createAction<Channel>('UPDATE_DISCOVER_ARTCAST');
export const updateDiscoverArtcasts = createAction<Channel[]>('UPDATE_DISCOVER_ARTCASTS');
export const removeDiscoverArtcasts = createAction<Channel['id'][]>('REMOVE_DISCOVER_ARTCASTS');
export const setDiscoverArtcastsLoaded = createAction<boolean>('TOGGLE_DISCOVER_ARTCASTS_LOADED');

/** Replaces artcasts in the list by their updates, without adding any. */
function updateArtcasts(state: DiscoverState, updates: Channel[]): DiscoverState {
  // An update replaces the whole artcast at its old position; fields aren't merged. With 1 and 2
  // held, updates for 2 and 3 give 1 and the new 2, and 3 is ignored.
  const artcasts = state.artcasts.map((held) => updates.find(({ id }) => id === held.id) ?? held);
  return { ...state, artcasts };
}

export const discoverReducer = createReducer(initialState, (on) => {
  on(setDiscoverArtcasts, (state, artcasts) => ({ ...state, artcasts }));
  on(addDiscoverArtcast, (state, artcast) => ({ ...state, artcasts: [...state.artcasts, artcast] }));
  on(updateDiscoverArtcast, (state, artcast) => updateArtcasts(state, [artcast]));
  // Registered as it is, since its parameters are already the state and the payload.
  on(updateDiscoverArtcasts, updateArtcasts);
  on(removeDiscoverArtcasts, (state, ids) => ({
    ...state,
    artcasts: state.artcasts.filter(({ id }) => !ids.includes(id)),
  }));
  on(setDiscoverArtcastsLoaded, (state, artcastsLoaded) => ({ ...state, artcastsLoaded }));
  on(recordNews, withNews);
  on(reset, () => initialState);
});
