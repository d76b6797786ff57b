import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { Member } from '@/models/member';

import {
  addArtworksToWishlist,
  addArtworkToEndOfWishlist,
  addArtworkToWishlist,
  addPurchased,
  addToConsigned,
  removeArtworkFromWishlist,
  removeFromCollected,
  removeFromCollections,
  removeFromVault,
  setCollections,
  setPortfolio,
  setWishlist,
  subscribeToArtcast,
  subscribeToMember,
} from './my-area';
import { selectCatalogsByKey, selectFiltersForVault, selectVaultByKey } from './my-area-selectors';
import { readListClock } from './own-list-changes';
import { syncFavorites, syncSubscriptions, withChangesSince } from './sync-own-lists';
import { reset, store, type AppAction, type RootState } from './store';

const work = (id: number | string, fields?: Partial<Artwork>) => ({ id, ...fields }) as Artwork;
const channel = (id: number, fields?: Partial<Channel>) => ({ id, type: 'AC', ...fields }) as Channel;
const ids = (list: { id: unknown }[]) => list.map(({ id }) => id);
const area = () => store.getState().myArea;
const dispatch = (...actions: AppAction[]) => actions.forEach((action) => store.dispatch(action));

beforeEach(() => void store.dispatch(reset()));

test('lists are tagged; a load that failed leaves them alone', () => {
  dispatch(setPortfolio([work(1)]), setPortfolio(undefined));
  expect(area().portfolio).toEqual([{ id: 1, relatesTo: 'portfolio' }]);
});

test('single additions: where they go, and which may come twice', () => {
  dispatch(setWishlist([work(1)]), ...[2, 1].map((id) => addArtworkToWishlist(work(id))));
  dispatch(...[1, 2, 1].map((id) => subscribeToMember({ id } as Member)));
  dispatch(addToConsigned(work(1)), addToConsigned(work(1)), addPurchased(work(1)), addPurchased(work(1)));
  dispatch(...[2, 3].map((id) => addArtworkToEndOfWishlist(work(id))));
  expect(ids(area().wishlist)).toEqual([2, 1, 3]);
  expect(area().wishlist[0].in_wishlist).toBe(true);
  expect(ids(area().subscribedMembers)).toEqual([2, 1]);
  expect(ids(area().consigned)).toEqual([1, 1]);
  expect(ids(area().purchasedArtworks)).toEqual([1]);
});

test('a work of the art tour is saved without the channel that it was met in', () => {
  const met = (id: number) => ({ ...work(id), channel: channel(5) });
  dispatch(addArtworkToWishlist(met(1)), addArtworksToWishlist([met(2)]));
  expect(area().wishlist).toEqual([2, 1].map((id) => work(id, { in_wishlist: true })));
});

test('a page of saved works leaves the others saved; only an empty one says that there are none', () => {
  dispatch(setWishlist([1, 2, 3].map((id) => work(id))), setWishlist([work(4), work(3)]));
  expect(ids(area().wishlist)).toEqual([4, 3, 1, 2]);
  dispatch(setWishlist([]));
  expect(area().wishlist).toEqual([]);
});

test('an artwork leaves every set; the sets stay', () => {
  dispatch(
    setCollections([
      { id: 5, name: 'A', artworks: [work(1)] },
      { id: 6, name: 'B', artworks: [work(1), work(2)] },
    ]),
  );
  dispatch(removeFromCollections(1));
  expect(area().collections.map(({ artworks }) => ids(artworks))).toEqual([[], [2]]);
});

test('counters follow the actions, not the lists', () => {
  const { contentCounters: before } = store.getState();
  dispatch(addArtworkToWishlist(work(1)), addArtworkToWishlist(work(1)));
  syncFavorites([work(2, { in_wishlist: true }), work(3)]);
  syncSubscriptions(channel(1, { is_subscribed: true }));
  dispatch(addPurchased(work(1)), addPurchased(work(2)), removeFromCollected(1), removeFromVault(1));
  expect(store.getState().contentCounters).toEqual({ ...before, favoritesCounter: 2, vaultCounter: 1 });
  dispatch(...[1, 1, 1].map((id) => removeArtworkFromWishlist(id)));
  expect(store.getState().contentCounters.favoritesCounter).toBe(0);
});

describe('replies of the service', () => {
  const saved = { in_wishlist: true };

  test('bring the saved artworks in line', () => {
    dispatch(setWishlist([work(1, saved), work(2, saved)]));
    syncFavorites([work(1), null, work(2, saved), work(3, saved), work(3, saved), work(4)]);
    expect(ids(area().wishlist)).toEqual([2, 3]);
    syncFavorites(work(2));
    syncFavorites(undefined);
    expect(ids(area().wishlist)).toEqual([3]);
  });

  test('count with the sets of a channel', () => {
    const collections: ArtworkSet[] = [{ id: 50, name: 'Set', artworks: [work(1, saved)] }];
    syncFavorites(channel(10, { type: 'CT', artworks: [], collections }));
    expect(area().wishlist).toEqual([{ id: 1, in_wishlist: true, channelID: 10, collectionID: 50 }]);
  });

  test('bring the subscriptions in line', () => {
    const subscribed = { is_subscribed: true };
    dispatch(subscribeToArtcast(channel(1)), subscribeToArtcast(channel(2)));
    syncSubscriptions([
      channel(1),
      channel(3, subscribed),
      undefined,
      channel(4, { type: 'CT', ...subscribed }),
    ]);
    expect(ids(area().subscribedArtcasts)).toEqual([2, 3]);
    expect(ids(area().subscribedCatalogs)).toEqual([4]);
  });

  test('know nothing of what the person did while they were on the way', () => {
    dispatch(setWishlist([work(1, saved), work(4, saved)]));
    const then = readListClock();
    dispatch(removeArtworkFromWishlist(1), addArtworkToWishlist(work(2)));
    // Removed, and saved again after the service had read the reply's flags.
    dispatch(removeArtworkFromWishlist(4), addArtworkToWishlist(work(4)));
    syncFavorites([work(1, saved), work(2), work(3, saved), work(4)], then);
    expect(ids(area().wishlist)).toEqual([4, 2, 3]);
  });

  test('bring nothing back that was removed while a page of a list was on the way', async () => {
    dispatch(setWishlist([1, 2].map((id) => work(id))));
    const page = withChangesSince('wishlist', 15, Promise.resolve([1, 2, 4].map((id) => work(id))));
    dispatch(removeArtworkFromWishlist(1), addArtworkToWishlist(work(3)));
    expect(ids((await page) ?? [])).toEqual([2, 4]);

    const whole = withChangesSince('wishlist', 0, Promise.resolve([work(3)]));
    dispatch(removeArtworkFromWishlist(2), addArtworkToWishlist(work(2)));
    expect(ids((await whole) ?? [])).toEqual([2, 3]);
  });

  test('that bring no news wake nobody', () => {
    dispatch(setWishlist([work(1, saved)]), subscribeToArtcast(channel(1)));
    const before = store.getState();
    syncFavorites([work(1, saved), work(2)]);
    syncSubscriptions(channel(1, { is_subscribed: true }));
    expect(store.getState()).toBe(before);
  });
});

describe('selectors', () => {
  const stateWith = (myArea: Partial<RootState['myArea']>): RootState => ({
    ...store.getState(),
    myArea: { ...area(), ...myArea },
  });
  const state = stateWith({
    collectedArtworks: [work(1)],
    purchasedArtworks: [work(2), work(1)],
    transferredArtworks: [work(3)],
    vault: [{ id: 50, name: 'Blue', artworks: [work(3), work(4)] }],
    catalogs: [channel(1)],
    subscribedCatalogs: [channel(2), channel(1)],
  });

  test.each<[string, Parameters<typeof selectVaultByKey>, unknown[]]>([
    ['everything once', [state], [1, 2, 3, 4]],
    ['a tab that still loads', [state, 'all', true], [1, 2, 1, 3]],
    ['a tab that has loaded all', [state, 'all', true, true], [1, 2, 3, 4]],
    ['one list', [state, 'purchased'], [2, 1]],
    ['one set', [state, 50], [3, 4]],
    ['a set that is gone', [state, 51], []],
  ])('the vault: %s', (_, args, expected) => {
    expect(ids(selectVaultByKey(...args))).toEqual(expected);
    expect(selectVaultByKey(...args)).toBe(selectVaultByKey(...args));
  });

  test('the catalogues', () => {
    const found = [undefined, 'catalogs', 'subscribedCatalogs', null].map((key) =>
      ids(selectCatalogsByKey(state, key)),
    );
    expect(found).toEqual([[1, 2, 1], [1], [2, 1], []]);
  });

  test('a change elsewhere gives the same lists again', () => {
    const other = { ...state, myArea: { ...state.myArea, wishlist: [work(9)] } };
    expect(selectVaultByKey(other)).toBe(selectVaultByKey(state));
    expect(selectFiltersForVault(other)).toBe(selectFiltersForVault(state));
  });

  test('sets have chips when there are any', () => {
    expect(selectFiltersForVault(state).map(({ key }) => key)).toEqual(['artworks', 'sets', 'artists']);
    expect(selectFiltersForVault(state)[1].data).toEqual([{ key: 50, label: 'Blue' }]);
    expect(selectFiltersForVault(stateWith({ vault: [] })).map(({ key }) => key)).toEqual([
      'artworks',
      'artists',
    ]);
  });
});
