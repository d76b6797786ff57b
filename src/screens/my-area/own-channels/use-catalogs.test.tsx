/*
 * Runs useCatalogs against the real store with the API mocked. The tests check which catalogues
 * the store keeps as added and in which order the list shows them. Each fills the store before it
 * renders the hook, then changes something inside `act` and reads the list again.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { getCatalogs, getSubscribedCatalogs } from '@/api/own-content';
import { MY_AREA_CATALOG_FILTERS } from '@/models/my-area-filters';
import { setConters } from '@/store/content-counters';
import { setCatalogs, setSubscribedCatalogs, subscribeToCatalog } from '@/store/my-area';
import { reset } from '@/store/reset';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';
import { createChannel } from '@/view-models/testing/records';

import { useCatalogs } from './use-catalogs';

jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ setParams: jest.fn() }),
  useRoute: () => ({}),
}));
jest.mock('@/api/own-content');
jest.mock('@/api/counters');

const catalog = (id: number, user_id: number) =>
  createChannel({ id, type: 'CT', creator: { user_id, display_name: '' } });
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

// The tests share one store, so without the reset the catalogues of one would show up in the next.
// The hook requests the totals only for a known user, hence the id.
beforeEach(() => {
  store.dispatch(reset());
  store.dispatch(setUserData({ id: 1 }));
});

test('whatever is shown, what counts as added stays added', async () => {
  const added = [catalog(7, 2), catalog(8, 2)];
  store.dispatch(setSubscribedCatalogs(added));
  jest.mocked(getCatalogs).mockImplementation(async () => []);
  jest.mocked(getSubscribedCatalogs).mockImplementation(async (_limit, offset = 0) => added.slice(offset));

  const { result } = renderHook(useCatalogs, { wrapper });
  const shown = () => result.current.paging.items.map(({ id }) => id);
  await waitFor(() => expect(result.current.paging.isRefreshing).toBe(false));
  expect(shown()).toEqual([7, 8]);

  act(() => result.current.selectChip(MY_AREA_CATALOG_FILTERS[1]));
  await waitFor(() => expect(result.current.paging.isLoading).toBe(false));
  expect(shown()).toEqual([]);
  // The chip's empty result concerns the user's own catalogues only, so it must not overwrite the
  // two added ones in the store.
  expect(store.getState().myArea.subscribedCatalogs).toHaveLength(2);
});

test('catalogues keep their order when others load more of them or add one', async () => {
  store.dispatch(setConters({ createdCatalogsCounter: 11, subscribedCatalogsCounter: 1 }));
  // What is somebody's own can name another creator.
  const own = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((id) => catalog(id, id === 4 ? 3 : 1));
  jest
    .mocked(getCatalogs)
    .mockImplementation(async (limit = 8, offset = 0) => own.slice(offset, offset + limit));
  jest
    .mocked(getSubscribedCatalogs)
    .mockImplementation(async (_limit, offset) => (offset ? [] : [catalog(20, 2)]));
  const { result } = renderHook(useCatalogs, { wrapper });
  const shown = () => result.current.paging.items.map(({ id }) => id);
  await waitFor(() => expect(shown()).toEqual([1, 2, 3, 4, 5, 6, 7, 8]));
  // The first page holds own catalogues only. Number 4 names another creator, but it was delivered
  // by `getCatalogs` and so must not be stored as added.
  expect(store.getState().myArea.subscribedCatalogs).toEqual([]);

  // Acts as another screen that has loaded all ten and created an eleventh. Own catalogues are
  // taken from the store, so 9, 10 and 11 appear without the hook loading a page.
  act(() => void store.dispatch(setCatalogs([catalog(11, 1), ...own])));
  expect(shown()).toEqual([11, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  act(() => result.current.paging.loadMore());
  await waitFor(() => expect(shown()).toEqual([11, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 20]));
  act(() => void store.dispatch(subscribeToCatalog(catalog(21, 2))));
  // The hook hasn't seen 21 in the store before, so it counts as new: it goes after the user's own
  // catalogues but before 20, which a page delivered.
  expect(shown().slice(-3)).toEqual([10, 21, 20]);
});
