/*
 * Checks `loadSection` against the real store, with the service's reads and the removal of stale
 * items mocked. Each test fills the store, sets what the reads answer, loads a section, and then
 * compares the calls made, the lists stored and the boolean returned.
 */
import { letGoOfRemoved } from '@/actions/own-lists/let-go-of-removed';
import {
  getCollections,
  getConsigned,
  getPortfolio,
  getUserFollowings,
  getWishlist,
} from '@/api/own-content';
import type { Artwork, ArtworkSet } from '@/models/artwork';
import { replaceOwnLists, setCollections, setConsigned, setPortfolio, setWishlist } from '@/store/my-area';
import { reset, store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { loadSection } from './load-section';

jest.mock('@/actions/own-lists/let-go-of-removed');
jest.mock('@/api/own-content');

const works = (...ids: number[]) => ids.map((id) => ({ id }) as Artwork);
/**
 * Consecutive ids: `run(20, 5)` gives 20 to 24.
 */
const run = (from: number, count: number) =>
  works(...Array.from({ length: count }, (_, index) => from + index));
const area = () => store.getState().myArea;
const ids = (list: { id: number }[]) => list.map(({ id }) => id);
/**
 * The type must equal a key in the table of loads, as an unknown type resolves to true without a
 * request.
 */
const portfolio = { type: 'porfolio', limit: 15 };

// The store and the mocks outlive a test, so calls, answers and lists would otherwise leak into
// the next one. The user comes after the reset, which would undo it, and has a title that gives
// access to a portfolio.
beforeEach(() => {
  jest.resetAllMocks();
  store.dispatch(reset());
  store.dispatch(setUserData({ id: 1, title: '1' }));
});

it('asks each source for what those before it left open, and leaves the others as they are', async () => {
  store.dispatch(setCollections([{ id: 7, name: 'Held', artworks: works(70) } as ArtworkSet]));
  jest.mocked(getPortfolio).mockResolvedValue(run(1, 10));
  jest.mocked(getConsigned).mockResolvedValue(run(20, 5));
  expect(await loadSection(portfolio)).toBe(true);
  // Of the limit of 15, the portfolio fills 10, so the consigned works are asked for 5. They fill
  // those, and the collections are never reached.
  expect([getPortfolio, getConsigned].map((read) => jest.mocked(read).mock.calls)).toEqual([
    [[15, 0, 2]],
    [[5, 0, 2]],
  ]);
  expect(getCollections).not.toHaveBeenCalled();
  expect([area().portfolio.length, area().consigned.length, area().collections.length]).toEqual([10, 5, 1]);
});

it('keeps what it can’t read, says so, and still shows the rest', async () => {
  store.dispatch(setPortfolio(works(1)));
  store.dispatch(setConsigned(works(2)));
  jest.mocked(getPortfolio).mockResolvedValue(undefined);
  jest.mocked(getConsigned).mockResolvedValue([]);
  // A rejected read ends in the `catch` of `loadSection`, whereas an undefined answer only marks
  // the load as failed and lets the next source run. The empty answer for consigned works is a
  // success and replaces the stored list.
  jest.mocked(getCollections).mockRejectedValue(new Error());
  expect(await loadSection(portfolio)).toBe(false);
  expect([ids(area().portfolio), ids(area().consigned)]).toEqual([[1], []]);
});

it('asks for no portfolio of people without one', async () => {
  store.dispatch(setUserData({ title: '2' }));
  expect(await loadSection(portfolio)).toBe(true);
  expect(getPortfolio).not.toHaveBeenCalled();
});

it('never shortens the lists that tell what is saved and followed', async () => {
  store.dispatch(setWishlist(run(1, 36)));
  store.dispatch(replaceOwnLists({ subscribedMembers: works(1) as never }));
  jest.mocked(getWishlist).mockResolvedValue(run(30, 10));
  jest.mocked(getUserFollowings).mockResolvedValue(run(1, 20) as never);
  await Promise.all(
    ['favorite-artworks', 'favorite-members'].map((type) => loadSection({ type, limit: 10 })),
  );
  // The new page comes first, followed by the stored items it lacks. Ids 30 to 36 are in both
  // lists, so 36 + 10 - 7 leaves 39.
  expect(ids(area().wishlist).slice(0, 11)).toEqual([...ids(run(30, 10)), 1]);
  expect([area().wishlist.length, area().subscribedMembers.length]).toEqual([39, 20]);
  // No limit is passed on, although the section has one of 10.
  expect(getUserFollowings).toHaveBeenCalledWith();
  expect(letGoOfRemoved).not.toHaveBeenCalled();

  // Two items for a limit of 10 make a short page, which stands for the whole list; the full page
  // before it proved nothing about removed items.
  jest.mocked(getWishlist).mockResolvedValue(works(1, 2));
  await loadSection({ type: 'favorite-artworks', limit: 10 });
  expect(letGoOfRemoved).toHaveBeenCalledWith('wishlist', works(1, 2));
});

it('lets the newer of two loads win, whichever answers first', async () => {
  // Keeps the resolvers, so that the test decides which request answers first.
  const answers: ((list: Artwork[] | undefined) => void)[] = [];
  jest.mocked(getWishlist).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  // Both requests start before the next line, since nothing is awaited ahead of the read. The
  // limit of 0 becomes the default of 15.
  const loads = [0, 10].map((limit) => loadSection({ type: 'favorite-artworks', limit }));
  expect(jest.mocked(getWishlist).mock.calls.map(([limit]) => limit)).toEqual([15, 10]);
  answers[1](works(2));
  // The older load ends without a verdict of its own, so even its failed answer resolves to true
  // and leaves the stored list alone.
  answers[0](undefined);
  expect(await Promise.all(loads)).toEqual([true, true]);
  expect(ids(area().wishlist)).toEqual([2]);
});
