import type { TourWork } from '@/models/art-tour-params';
import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { ArtworkType } from '@/models/artwork-codes';
import { holdsId, uniqueById, withoutId } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import type { FollowedMember } from '@/models/member';
import { withNews } from '@/models/record-news';
import type { ArtTheme } from '@/models/theme';

import { createAction, createReducer, type AppAction } from './build-slice';
import { recordNews } from './record-news';
import { reset } from './reset';

export interface MyAreaTab {
  /** A route name. */
  key: string;
}

/** The signed-in person's own lists, as they were last loaded. */
export interface MyAreaState {
  /** Uploaded to the portfolio. */
  portfolio: Artwork[];
  consigned: Artwork[];
  /** The sets of the portfolio. */
  collections: ArtworkSet[];
  /** Uploaded to the vault, or added to it free of charge. */
  collectedArtworks: Artwork[];
  purchasedArtworks: Artwork[];
  transferredArtworks: Artwork[];
  /** The sets of the vault. */
  vault: ArtworkSet[];
  /** The person's own artcasts, which the app calls playlists. */
  artcasts: Channel[];
  catalogs: Channel[];
  subscribedArtcasts: Channel[];
  subscribedCatalogs: Channel[];
  /** The saved artworks. */
  wishlist: Artwork[];
  subscribedMembers: FollowedMember[];
  /** Since the sign-in, Home has loaded the followed members and the number of saved artworks at least once. */
  isRemembered: boolean;
  subscribedThemes: ArtTheme[];
  myAreaTabs: MyAreaTab[];
  /** My Area has finished its first complete load. */
  loaded: boolean;
}

const initialState: MyAreaState = {
  portfolio: [],
  consigned: [],
  collections: [],
  collectedArtworks: [],
  purchasedArtworks: [],
  transferredArtworks: [],
  vault: [],
  artcasts: [],
  catalogs: [],
  subscribedArtcasts: [],
  subscribedCatalogs: [],
  wishlist: [],
  subscribedMembers: [],
  isRemembered: false,
  subscribedThemes: [],
  myAreaTabs: [],
  loaded: false,
};

/** These lists decide whether something shows as saved, added or followed. */
export type OwnLists = Pick<
  MyAreaState,
  'wishlist' | 'subscribedArtcasts' | 'subscribedCatalogs' | 'subscribedMembers'
>;

/** A failed load passes undefined: the reducer then keeps the list. */
const createSetter = <T>(type: string) => createAction(type, (list: T[] | null | undefined) => list as T[]);

export const setPortfolio = createSetter<Artwork>('SET_PORTFOLIO');
export const removeFromPortfolio = createAction<Artwork['id']>('REMOVE_FROM_PORTFOLIO');
export const setConsigned = createSetter<Artwork>('SET_CONSIGNED');
export const addToConsigned = createAction<Artwork>('ADD_TO_CONSIGNED');
export const removeFromConsigned = createAction<Artwork['id']>('REMOVE_FROM_CONSIGNED');
export const setCollections = createSetter<ArtworkSet>('SET_COLLECTIONS');
export const removeFromCollections = createAction<Artwork['id']>('REMOVE_FROM_COLLECTIONS');

export const setCollectedArtworks = createSetter<Artwork>('SET_COLLECTED_ARTWORKS');
export const addFreeArtwork = createAction<Artwork>('ADD_ARTWORK');
export const removeFromCollected = createAction<Artwork['id']>('REMOVE_FROM_COLLECTED');
export const setPurchasedArtworks = createSetter<Artwork>('SET_PURCHASED_ARTWORKS');
export const addPurchased = createAction<Artwork>('ADD_PURCHASED');
export const setTransferredArtworks = createSetter<Artwork>('SET_TRANSFERED_ARTWORKS');
export const addToTransferred = createAction<Artwork>('ADD_TO_TRANSFERRED');
export const removeFromTransferred = createAction<Artwork['id']>('REMOVE_FROM_TRANSFERRED');
export const setVault = createSetter<ArtworkSet>('SET_VAULT');
export const removeFromVault = createAction<Artwork['id']>('REMOVE_FROM_VAULT');

export const setArtcasts = createSetter<Channel>('SET_ARTCASTS');
export const addArtcast = createAction<Channel>('ADD_ARTCAST');
export const removeFromArtcasts = createAction<Channel['id']>('REMOVE_FROM_ARTCASTS');
export const setCatalogs = createSetter<Channel>('SET_CATALOGS');
export const removeFromCatalogs = createAction<Channel['id']>('REMOVE_FROM_CATALOGS');
export const setSubscribedArtcasts = createSetter<Channel>('SET_SUSBSCRIBED_ARTCASTS');
export const subscribeToArtcast = createAction<Channel>('SUBSCRIBE_TO_ARTCAST');
export const unsubscribeFromArtcast = createAction<Channel['id']>('UNSUBSCRIBE_FROM_ARTCAST');
export const setSubscribedCatalogs = createSetter<Channel>('SET_SUSBSCRIBED_CATALOGS');
export const subscribeToCatalog = createAction<Channel>('SUBSCRIBE_TO_CATALOG');
export const unsubscribeFromCatalog = createAction<Channel['id']>('UNSUBSCRIBE_FROM_CATALOG');

export const setWishlist = createSetter<Artwork>('SET_WISHLIST');
export const addArtworkToWishlist = createAction<Artwork>('ADD_ARTWORK_TO_WISHLIST');
export const addArtworkToEndOfWishlist = createAction<Artwork>('ADD_ARTWORK_TO_END_OF_WISHLIST');
/** Adds many at once, such as a whole playlist. */
export const addArtworksToWishlist = createAction<Artwork[]>('ADD_ARTWORKS_TO_WISHLIST');
export const removeArtworkFromWishlist = createAction<Artwork['id']>('REMOVE_ARTWORK_FROM_WISHLIST');
export const setSubscribedMembers = createSetter<FollowedMember>('SET_SUBSCRIBED_MEMBERS');
export const subscribeToMember = createAction<FollowedMember>('SUBSCRIBE_TO_MEMBER');
export const unsubscribeFromMember = createAction<FollowedMember['id']>('UNSUBSCRIBE_FROM_MEMBER');
export const setSubscribedThemes = createSetter<ArtTheme>('SET_SUBSCRIBED_THEMES');
export const subscribeToTheme = createAction<ArtTheme>('SUBSCRIBE_TO_THEME');
export const unsubscribeFromTheme = createAction<ArtTheme['id']>('UNSUBSCRIBE_FROM_THEME');

/**
 * Replaces whole lists after a complete load, or to match the flags of single records. The counters stay as
 * they are: nobody saved or followed anything.
 */
export const replaceOwnLists = createAction<Partial<OwnLists>>('REPLACE_OWN_LISTS');

export const setMyAreaTabs = createSetter<MyAreaTab>('SET_MY_AREA_TABS');
export const setLoaded = createAction<boolean>('SET_LOADED');
export const setRemembered = createAction<boolean>('SET_REMEMBERED');

/** The setters of whole lists, for callers that choose one by its name. */
export const myAreaActions = {
  setCollectedArtworks,
  setCollections,
  setConsigned,
  setPortfolio,
  setPurchasedArtworks,
  setTransferredArtworks,
  setVault,
  setArtcasts,
  setCatalogs,
  setSubscribedArtcasts,
  setSubscribedCatalogs,
  setWishlist,
  setSubscribedThemes,
  setSubscribedMembers,
  setMyAreaTabs,
};

const tag = (artwork: Artwork, relatesTo: ArtworkType): Artwork => ({ ...artwork, relatesTo });
const tagAll = (artworks: Artwork[], relatesTo: ArtworkType) =>
  artworks.map((artwork) => tag(artwork, relatesTo));

/** Without the channel that the art tour showed it in: its card would lead there. */
const asSaved = ({ channel, ...artwork }: TourWork): Artwork => ({ ...artwork, in_wishlist: true });

const changeSets = (sets: ArtworkSet[], change: (artworks: Artwork[]) => Artwork[]) =>
  sets.map((set) => ({ ...set, artworks: change(set.artworks ?? []) }));

/** Returns the same list if it has the record already. */
const addOnce = <T extends { id: number }>(list: T[], record: T, place: 'first' | 'last' = 'last') => {
  if (holdsId(list, record.id)) return list;
  return place === 'first' ? [record, ...list] : [...list, record];
};

/** Adds a loaded page to the list; only an empty page empties it. */
const withPage = <T extends { id: number }>(list: T[], page: T[]) =>
  page.length ? uniqueById([...page, ...list]) : page;

const reducePayload = createReducer(initialState, (on) => {
  on(setPortfolio, (state, list) => ({ ...state, portfolio: tagAll(list, 'portfolio') }));
  on(removeFromPortfolio, (state, id) => ({ ...state, portfolio: withoutId(state.portfolio, id) }));
  on(setConsigned, (state, list) => ({ ...state, consigned: tagAll(list, 'consigned') }));
  on(addToConsigned, (state, artwork) => ({
    ...state,
    consigned: [...state.consigned, tag(artwork, 'consigned')],
  }));
  on(removeFromConsigned, (state, id) => ({ ...state, consigned: withoutId(state.consigned, id) }));
  on(setCollections, (state, sets) => ({
    ...state,
    collections: changeSets(sets, (artworks) => tagAll(artworks, 'collection')),
  }));
  on(removeFromCollections, (state, id) => ({
    ...state,
    collections: changeSets(state.collections, (artworks) => withoutId(artworks, id)),
  }));

  on(setCollectedArtworks, (state, list) => ({ ...state, collectedArtworks: tagAll(list, 'collected') }));
  on(addFreeArtwork, (state, artwork) => ({
    ...state,
    collectedArtworks: [...state.collectedArtworks, artwork],
  }));
  on(removeFromCollected, (state, id) => ({
    ...state,
    collectedArtworks: withoutId(state.collectedArtworks, id),
  }));
  on(setPurchasedArtworks, (state, list) => ({ ...state, purchasedArtworks: tagAll(list, 'purchased') }));
  on(addPurchased, (state, artwork) => ({
    ...state,
    purchasedArtworks: addOnce(state.purchasedArtworks, tag(artwork, 'purchased')),
  }));
  on(setTransferredArtworks, (state, list) => ({
    ...state,
    transferredArtworks: tagAll(list, 'transferred'),
  }));
  on(addToTransferred, (state, artwork) => ({
    ...state,
    transferredArtworks: [...state.transferredArtworks, tag(artwork, 'transferred')],
  }));
  on(removeFromTransferred, (state, id) => ({
    ...state,
    transferredArtworks: withoutId(state.transferredArtworks, id),
  }));
  on(setVault, (state, sets) => ({
    ...state,
    vault: changeSets(sets, (artworks) => tagAll(artworks, 'vault')),
  }));
  on(removeFromVault, (state, id) => ({
    ...state,
    vault: changeSets(state.vault, (artworks) => withoutId(artworks, id)),
  }));

  on(setArtcasts, (state, artcasts) => ({ ...state, artcasts }));
  on(addArtcast, (state, artcast) => ({ ...state, artcasts: [...state.artcasts, artcast] }));
  on(removeFromArtcasts, (state, id) => ({ ...state, artcasts: withoutId(state.artcasts, id) }));
  on(setCatalogs, (state, catalogs) => ({ ...state, catalogs }));
  on(removeFromCatalogs, (state, id) => ({ ...state, catalogs: withoutId(state.catalogs, id) }));
  on(setSubscribedArtcasts, (state, page) => ({
    ...state,
    subscribedArtcasts: withPage(state.subscribedArtcasts, page),
  }));
  on(subscribeToArtcast, (state, artcast) => ({
    ...state,
    subscribedArtcasts: addOnce(state.subscribedArtcasts, artcast),
  }));
  on(unsubscribeFromArtcast, (state, id) => ({
    ...state,
    subscribedArtcasts: withoutId(state.subscribedArtcasts, id),
  }));
  on(setSubscribedCatalogs, (state, page) => ({
    ...state,
    subscribedCatalogs: withPage(state.subscribedCatalogs, page),
  }));
  on(subscribeToCatalog, (state, catalog) => ({
    ...state,
    subscribedCatalogs: addOnce(state.subscribedCatalogs, catalog),
  }));
  on(unsubscribeFromCatalog, (state, id) => ({
    ...state,
    subscribedCatalogs: withoutId(state.subscribedCatalogs, id),
  }));

  on(setWishlist, (state, page) => ({ ...state, wishlist: withPage(state.wishlist, page) }));
  on(addArtworkToWishlist, (state, artwork) => ({
    ...state,
    wishlist: addOnce(state.wishlist, asSaved(artwork), 'first'),
  }));
  on(addArtworkToEndOfWishlist, (state, artwork) => ({
    ...state,
    wishlist: addOnce(state.wishlist, asSaved(artwork)),
  }));
  on(addArtworksToWishlist, (state, artworks) => {
    const saved = new Set(state.wishlist.map(({ id }) => id));
    const added = uniqueById(artworks).filter(({ id }) => !saved.has(id));
    return {
      ...state,
      wishlist: [...added.map(asSaved), ...state.wishlist],
    };
  });
  on(removeArtworkFromWishlist, (state, id) => ({ ...state, wishlist: withoutId(state.wishlist, id) }));
  on(setSubscribedMembers, (state, page) => ({
    ...state,
    subscribedMembers: withPage(state.subscribedMembers, page),
  }));
  on(replaceOwnLists, (state, lists) => ({ ...state, ...lists }));
  on(subscribeToMember, (state, member) => ({
    ...state,
    subscribedMembers: addOnce(state.subscribedMembers, member, 'first'),
  }));
  on(unsubscribeFromMember, (state, id) => ({
    ...state,
    subscribedMembers: withoutId(state.subscribedMembers, id),
  }));
  on(setSubscribedThemes, (state, subscribedThemes) => ({ ...state, subscribedThemes }));
  on(subscribeToTheme, (state, theme) => ({
    ...state,
    subscribedThemes: addOnce(state.subscribedThemes, theme),
  }));
  on(unsubscribeFromTheme, (state, id) => ({
    ...state,
    subscribedThemes: withoutId(state.subscribedThemes, id),
  }));

  on(recordNews, withNews);
  on(setMyAreaTabs, (state, myAreaTabs) => ({ ...state, myAreaTabs }));
  on(setLoaded, (state, loaded) => ({ ...state, loaded }));
  on(setRemembered, (state, isRemembered) => ({ ...state, isRemembered }));
  on(reset, () => initialState);
});

export const myAreaReducer = (state = initialState, action: AppAction) =>
  action.payload == null && action.type !== reset.type ? state : reducePayload(state, action);
