/*
 * Checks how `loadMore` extends a carousel's stored list, with a faked service and the real store.
 * Its result says whether the end has been reached.
 */
import { fakeService } from '@/api/testing/fake-service';
import { setAllAwsList } from '@/store/artworks-lists';
import { store } from '@/store/store';
import { createArtwork } from '@/view-models/testing/records';

import { loadMore, selectCarouselData } from './carousel-lists';

const service = fakeService();
const works = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => createArtwork({ id: from + index }));
const market = { context: 'DISCOVER_ALL_ARTWORKS' } as const;

// The unfinished work counts too: 15 are stored, so the first request starts at 15. The lost reply
// leaves that unchanged, and the request is repeated. Eleven more works give 26, and ten more end
// the list at 15 + 11 + 10 = 36.
it('goes on where the stored list ends, until a short page comes; a lost one is no end', async () => {
  store.dispatch(setAllAwsList([...works(1, 14), createArtwork({ id: 15, status: 'PENDING' })]));

  service.answer('no reply');
  expect(await loadMore(market)).toBe(false);
  service.answer({ json: { data: { artworks: works(16, 11) } } });
  expect(await loadMore(market)).toBe(false);
  service.answer({ json: { data: { artworks: works(27, 10) } } });
  expect(await loadMore(market)).toBe(true);

  expect(selectCarouselData(store.getState(), market)).toHaveLength(36);
  expect(service.calls.map(({ address }) => /getMarketArtworks\/\d+\/\d+/.exec(address)?.[0])).toEqual([
    'getMarketArtworks/15/15',
    'getMarketArtworks/15/15',
    'getMarketArtworks/15/26',
  ]);
});

it('never asks for more of the person’s own lists', async () => {
  // The fake service is shared with the test above, so its recorded calls have to go first.
  service.calls.length = 0;
  expect(await loadMore({ context: 'MY_AREA_VAULT' })).toBe(true);
  expect(service.calls).toEqual([]);
});
