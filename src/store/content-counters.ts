/*
 * Keeps the size of each list in step with the service and with what the person does. The setters
 * write a count as it is given; between them, the actions of the my-area slice move a counter by
 * one, through rules generated from the FOLLOWED table. The lists themselves are never read here.
 * The shared reset brings all counters back to zero.
 */
import { createAction, createReducer, type ActionCreator } from './build-slice';
import {
  addArtcast,
  addArtworkToWishlist,
  addFreeArtwork,
  addPurchased,
  addToConsigned,
  addToTransferred,
  removeArtworkFromWishlist,
  removeFromArtcasts,
  removeFromCatalogs,
  removeFromConsigned,
  removeFromPortfolio,
  removeFromTransferred,
  removeFromVault,
  subscribeToArtcast,
  subscribeToCatalog,
  subscribeToMember,
  unsubscribeFromArtcast,
  unsubscribeFromCatalog,
  unsubscribeFromMember,
} from './my-area';
import { reset } from './reset';

/** The sizes of the person's lists, as counted by the service: the lists themselves may be loaded only in part. */
export interface ContentCountersState {
  favoritesCounter: number;
  vaultCounter: number;
  portfolioCounter: number;
  subscribedArtcastsCounter: number;
  createdArtcastsCounter: number;
  subscribedCatalogsCounter: number;
  createdCatalogsCounter: number;
  membersCounter: number;
}

/**
 * Ties FOLLOWED to the state: a counter added to the interface doesn't compile until the table has
 * an entry for it.
 */
type Counter = keyof ContentCountersState;

const initialState: ContentCountersState = {
  favoritesCounter: 0,
  vaultCounter: 0,
  portfolioCounter: 0,
  subscribedArtcastsCounter: 0,
  createdArtcastsCounter: 0,
  subscribedCatalogsCounter: 0,
  createdCatalogsCounter: 0,
  membersCounter: 0,
};

export const setConters = createAction<Partial<ContentCountersState>>('SET_COUNTERS');
export const setFavoritesCounter = createAction<number>('SET_FAVORITES_COUNTER');
export const setVaultCounter = createAction<number>('SET_VAULT_COUNTER');
export const setPortfolioCounter = createAction<number>('SET_PORTFOLIO_COUNTER');
export const setSubscibedArtcastsCounter = createAction<number>('SET_SUBSCRIBED_ARTCASTS_COUNTER');
export const setCreatedArtcastsCounter = createAction<number>('SET_CREATED_ARTCASTS_COUNTER');
export const setSubscibedCatalogsCounter = createAction<number>('SET_SUBSCRIBED_CATALOGS_COUNTER');
export const setCreatedCatalogsCounter = createAction<number>('SET_CREATED_CATALOGS_COUNTER');
export const setFavoriteMembersCounter = createAction<number>('SET_FAVORITE_MEMBERS_COUNTER');
/** Changes only the counter: the list of catalogues is loaded again. */
export const addCatalog = createAction('ADD_CATALOG');

/**
 * Arguments of type never[] let creators with different parameters share one array. They aren't
 * called here: createReducer only reads their type.
 */
type AnyCreator = ActionCreator<never[], unknown>;

/**
 * The actions that raise and lower each counter, whether or not the list changes. Deleting from the vault
 * dispatches several removals: only one of them is listed, so that it counts once.
 */
const FOLLOWED: Record<Counter, { up: AnyCreator[]; down: AnyCreator[] }> = {
  favoritesCounter: { up: [addArtworkToWishlist], down: [removeArtworkFromWishlist] },
  vaultCounter: {
    up: [addFreeArtwork, addToTransferred, addPurchased],
    down: [removeFromTransferred, removeFromVault],
  },
  portfolioCounter: { up: [addToConsigned], down: [removeFromConsigned, removeFromPortfolio] },
  subscribedArtcastsCounter: { up: [subscribeToArtcast], down: [unsubscribeFromArtcast] },
  createdArtcastsCounter: { up: [addArtcast], down: [removeFromArtcasts] },
  subscribedCatalogsCounter: { up: [subscribeToCatalog], down: [unsubscribeFromCatalog] },
  createdCatalogsCounter: { up: [addCatalog], down: [removeFromCatalogs] },
  membersCounter: { up: [subscribeToMember], down: [unsubscribeFromMember] },
};

export const contentCountersReducer = createReducer(initialState, (on) => {
  // Counters that the payload leaves out keep their values: { vaultCounter: 5 } changes that one
  // alone.
  on(setConters, (state, counters) => ({ ...state, ...counters }));
  // This and the setters below overwrite whatever the steps of one have added up to, so a fresh
  // count from the service wins over the local one.
  on(setFavoritesCounter, (state, favoritesCounter) => ({ ...state, favoritesCounter }));
  on(setVaultCounter, (state, vaultCounter) => ({ ...state, vaultCounter }));
  on(setPortfolioCounter, (state, portfolioCounter) => ({ ...state, portfolioCounter }));
  on(setSubscibedArtcastsCounter, (state, subscribedArtcastsCounter) => ({
    ...state,
    subscribedArtcastsCounter,
  }));
  on(setCreatedArtcastsCounter, (state, createdArtcastsCounter) => ({ ...state, createdArtcastsCounter }));
  on(setSubscibedCatalogsCounter, (state, subscribedCatalogsCounter) => ({
    ...state,
    subscribedCatalogsCounter,
  }));
  on(setCreatedCatalogsCounter, (state, createdCatalogsCounter) => ({ ...state, createdCatalogsCounter }));
  on(setFavoriteMembersCounter, (state, membersCounter) => ({ ...state, membersCounter }));

  // Object.entries types its keys as plain strings; the cast restores the counter names that
  // indexing the state needs. createReducer keeps one rule for each action type, the last one
  // registered, so a creator listed under two counters would move only the later one, and one that
  // also has a setter rule above would lose it.
  for (const [counter, { up, down }] of Object.entries(FOLLOWED) as [Counter, (typeof FOLLOWED)[Counter]][]) {
    // Makes an update that ignores the payload, so one action counts as one, whatever it carries.
    // The floor matters when something is removed before the count has arrived: 0 - 1 stays 0,
    // while 3 - 1 gives 2.
    const count = (by: 1 | -1) => (state: ContentCountersState) => ({
      ...state,
      [counter]: Math.max(0, state[counter] + by),
    });
    for (const creator of up) on(creator, count(1));
    for (const creator of down) on(creator, count(-1));
  }
  on(reset, () => initialState);
});
