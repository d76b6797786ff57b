import * as shortToast from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { setCollapsed } from '@/store/video-player';
import { createArtwork } from '@/view-models/testing/records';

import { openArtwork } from './open-artwork';

const push = jest.spyOn(NavigationService, 'push').mockImplementation();

const [first, pending, last] = [1, 2, 3].map((id) =>
  createArtwork({ id, status: id === 2 ? 'PENDING' : 'READY' }),
);
const artworks = [first, pending, last];

it('opens the carousel of the works that are ready, at this one', () => {
  openArtwork(last, { artworks });
  expect(push.mock.calls).toEqual([
    ['ArtworksCarousel', expect.objectContaining({ artworks: [first, last], index: 1 })],
  ]);
});

it('says of a work that it is not ready yet, and opens no other in its place', () => {
  const say = jest.spyOn(shortToast, 'showShortToast').mockImplementation();
  push.mockClear();
  openArtwork(pending, { artworks });
  expect(say).toHaveBeenCalledWith('Artwork will be available once processing is complete.');
  expect(push).not.toHaveBeenCalled();
});

it('opens the work alone without a list, over the expanded player from its queue', () => {
  store.dispatch(setCollapsed(true));
  openArtwork(first, { artworks: [], from: 'Home' });
  expect(push).toHaveBeenCalledWith('Artwork', { data: first, from: 'Home', channel: undefined });
  expect(store.getState().videoPlayer.collapsed).toBe(true);
  openArtwork(first, { context: 'MY_AREA_PLAYBACK_QUEUE' });
  expect(store.getState().videoPlayer.collapsed).toBe(false);
});
