import { deleteArtwork } from '@/api/editing';
import type { ServiceMessage } from '@/models/api-response';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { setConters } from '@/store/content-counters';
import { setCollections, setPortfolio, setWishlist } from '@/store/my-area';
import { store } from '@/store/store';
import { createArtwork } from '@/view-models/testing/records';

import { askToDeleteArtwork } from './delete-artwork';

jest.mock('@/api/editing');
jest.mock('@/platform/short-toast');
jest.mock('@/platform/system-alert');

const work = createArtwork({ id: 7 });

const lists = () => {
  const { portfolio, wishlist, collections } = store.getState().myArea;
  return [portfolio, wishlist, ...collections.map(({ artworks }) => artworks)].map((list) => list.length);
};

it.each<[string, ServiceMessage | undefined, boolean, string]>([
  ['deleted', { type: 'info', text: 'Gone' }, true, 'Gone'],
  ['sold', { type: 'error', text: 'An edition was already sold.' }, false, 'Failed to delete the artwork'],
  ['refused', { type: 'error', text: 'No' }, false, 'Some error happened'],
  ['without an answer', undefined, false, 'Some error happened'],
])('takes a work out of every list only when it is gone: %s', async (_, message, isGone, told) => {
  jest.clearAllMocks();
  store.dispatch(setPortfolio([work]));
  store.dispatch(setWishlist([work]));
  store.dispatch(setCollections([{ id: 1, name: 'Studies', artworks: [work] }]));
  store.dispatch(setConters({ portfolioCounter: 46, favoritesCounter: 3, vaultCounter: 9 }));
  jest.mocked(deleteArtwork).mockResolvedValue(message);
  const whenDeleted = jest.fn();

  askToDeleteArtwork(work, whenDeleted);
  expect(deleteArtwork).not.toHaveBeenCalled();
  jest.mocked(systemAlert).mock.calls[0][2]?.[1].onPress?.();
  await new Promise(process.nextTick);

  expect(whenDeleted).toHaveBeenCalledTimes(Number(isGone));
  expect(lists()).toEqual(isGone ? [0, 0, 0] : [1, 1, 1]);
  const { portfolioCounter, favoritesCounter, vaultCounter } = store.getState().contentCounters;
  expect([portfolioCounter, favoritesCounter, vaultCounter]).toEqual(isGone ? [45, 2, 9] : [46, 3, 9]);
  const messages = [
    ...jest.mocked(showShortToast).mock.calls.map(([text]) => text),
    ...jest
      .mocked(systemAlert)
      .mock.calls.slice(1)
      .map(([, text]) => text),
  ];
  expect(messages).toEqual([expect.stringContaining(told)]);
});
