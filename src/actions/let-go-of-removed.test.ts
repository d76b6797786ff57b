import { addArtworkToWishlist, replaceOwnLists } from '@/store/my-area';
import { store } from '@/store/store';
import { createArtwork } from '@/view-models/testing/records';

import { letGoOfRemoved } from './let-go-of-removed';

const works = (...ids: number[]) => ids.map((id) => createArtwork({ id }));
const saved = () => store.getState().myArea.wishlist.map(({ id }) => id);

it('lets go of what was removed elsewhere, and of nothing else', async () => {
  store.dispatch(replaceOwnLists({ wishlist: works(1, 2, 3) }));
  const readAll = jest.fn(async () => {
    store.dispatch(addArtworkToWishlist(works(4)[0]));
    return works(3, 1);
  });
  await letGoOfRemoved('wishlist', 3, readAll);
  expect(readAll).not.toHaveBeenCalled();
  await letGoOfRemoved('wishlist', 2, readAll);
  expect(saved()).toEqual([4, 1, 3]);
  await letGoOfRemoved('wishlist', 2, async () => undefined);
  expect(saved()).toEqual([4, 1, 3]);
});
