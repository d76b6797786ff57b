/*
 * Checks which records are dropped from the user's lists after comparing them with the service's
 * answer, using the real store and mocked requests.
 */
import { getDeviceArtworksByRange } from '@/api/content';
import { getSubscribedArtcasts } from '@/api/own-content';
import { addArtworkToWishlist, replaceOwnLists } from '@/store/my-area';
import { store } from '@/store/store';
import { createArtwork, createChannel } from '@/view-models/testing/records';

import { letGoOfRemoved } from './let-go-of-removed';

jest.mock('@/api/content');
jest.mock('@/api/own-content');

const works = (...ids: number[]) => ids.map((id) => createArtwork({ id, in_wishlist: true }));
const saved = () => store.getState().myArea.wishlist.map(({ id }) => id);

it('lets go of what was taken back or deleted elsewhere, and of nothing else', async () => {
  store.dispatch(replaceOwnLists({ wishlist: works(1, 2, 3, 4) }));
  const read = jest.mocked(getDeviceArtworksByRange);
  // A failed request must not count as an empty answer, which would drop all four works.
  read.mockResolvedValueOnce(undefined);
  await letGoOfRemoved('wishlist');
  expect(saved()).toEqual([1, 2, 3, 4]);

  read.mockImplementationOnce(async () => {
    // Work 5 is saved while the request is running. It wasn't asked about, so its absence from the
    // answer must not remove it.
    store.dispatch(addArtworkToWishlist(works(5)[0]));
    return [...works(3), createArtwork({ id: 2, in_wishlist: false })];
  });
  // Work 1 was just delivered, so only 2, 3 and 4 are asked about. Work 2 comes back as no longer
  // saved and 4 is missing, which leaves 3 beside the untouched 1 and 5.
  await letGoOfRemoved('wishlist', works(1));
  expect(read).toHaveBeenLastCalledWith([2, 3, 4]);
  expect(saved()).toEqual([5, 1, 3]);
});

it('reads the added channels once, however many they are', async () => {
  const subscribedArtcasts = Array.from({ length: 500 }, (_, id) => createChannel({ id, type: 'AC' }));
  store.dispatch(replaceOwnLists({ subscribedArtcasts }));
  // Only id 0 is missing from the answer. Chunks of 200 would read the same whole list three times
  // for 500 channels.
  jest.mocked(getSubscribedArtcasts).mockResolvedValue(subscribedArtcasts.slice(1));
  await letGoOfRemoved('subscribedArtcasts');
  expect(getSubscribedArtcasts).toHaveBeenCalledTimes(1);
  expect(store.getState().myArea.subscribedArtcasts).toHaveLength(499);
});
