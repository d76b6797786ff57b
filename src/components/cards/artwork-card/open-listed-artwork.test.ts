import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { createArtwork } from '@/view-models/testing/records';

import { openListedArtwork } from './open-listed-artwork';

jest.mock('@/platform/short-toast');

const push = jest.spyOn(NavigationService, 'push').mockReturnValue(undefined);
const [first, second] = [1, 2].map((id) => createArtwork({ id }));

it('lets members leaf through a list, and shows anyone else, or a list of one, the work alone', () => {
  const place = { artworks: [first, second], index: 1, hidePriceCHParam: true };
  openListedArtwork(second, place, true);
  openListedArtwork(second, place, false);
  openListedArtwork(first, { artworks: [first], index: 0 }, true);
  expect(push.mock.calls).toEqual([
    ['ArtworksCarousel', expect.objectContaining({ artworks: place.artworks, index: 1, hidePrice: true })],
    ['Artwork', expect.objectContaining({ data: { ...second, hidePriceCHParam: true } })],
    ['Artwork', expect.objectContaining({ data: expect.objectContaining({ id: 1 }) })],
  ]);
});

it('says that a work is still in process, and leaves no page for it', () => {
  push.mockClear();
  const setLeaveOrigin = jest.fn();
  openListedArtwork(createArtwork({ status: 'PENDING' }), { setLeaveOrigin }, true);
  expect(showShortToast).toHaveBeenCalledWith('Artwork will be available once processing is complete.');
  expect([push, setLeaveOrigin].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
});
