/*
 * Runs letGoOfRemoved on the real store with a fake list of 300 works, served in slices as a paged
 * service would.
 */
import { addArtworkToWishlist, replaceOwnLists } from '@/store/my-area';
import { store } from '@/store/store';
import { createArtwork } from '@/view-models/testing/records';

import { letGoOfRemoved } from './let-go-of-removed';

const works = (...ids: number[]) => ids.map((id) => createArtwork({ id }));
const saved = () => store.getState().myArea.wishlist.map(({ id }) => id);

it('lets go of what was removed elsewhere, and reads no further than it must', async () => {
  store.dispatch(replaceOwnLists({ wishlist: works(1, 2, 3) }));
  const served = works(3, 1, ...Array.from({ length: 298 }, (_, index) => index + 10));
  const read = jest.fn(async (limit: number, offset: number) => served.slice(offset, offset + limit));

  // Work 2 counts as delivered and the first page holds 1 and 3, so one read settles it.
  await letGoOfRemoved('wishlist', read, works(2));
  expect(read).toHaveBeenCalledTimes(1);
  expect(saved()).toEqual([1, 2, 3]);

  // Only the empty page at offset 300 proves that 2 is gone. Work 4 was added after the start, so
  // it was never among the missing.
  const reading = letGoOfRemoved('wishlist', read);
  store.dispatch(addArtworkToWishlist(works(4)[0]));
  await reading;
  expect(saved()).toEqual([4, 1, 3]);
  await letGoOfRemoved('wishlist', async () => undefined);
  expect(saved()).toEqual([4, 1, 3]);
});
