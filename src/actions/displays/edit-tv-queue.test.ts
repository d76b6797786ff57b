/*
 * Runs `editTvQueue` on the real store against a pretend service whose queue is kept in `onTv`:
 * reading returns that list and writing replaces it. The tests let `onTv` and the app's playlist
 * drift apart, save an edit and then compare both.
 */
import { getQueueData, setQueuePlaylist } from '@/api/tv-commands';
import type { QueueSection } from '@/models/display';
import type { Queue } from '@/models/queue';
import { showShortToast } from '@/platform/short-toast';
import { setPlaylist } from '@/store/aa-tv-player';
import { setCurrent } from '@/store/remote';
import { reset, store } from '@/store/store';

import { editTvQueue } from './edit-tv-queue';

jest.mock('@/api/tv-commands');
jest.mock('@/platform/short-toast');

let onTv: number[];
const copy = (...ids: number[]) =>
  ({ artworks: ids.map((id) => ({ id })), channels: [] }) as unknown as Queue;
const shown = () => store.getState().aaTVPlayer.playlist.artworks.map(({ id }) => id);

beforeEach(() => {
  jest.resetAllMocks();
  store.dispatch(reset());
  store.dispatch(setCurrent({ id: 101, platform: 'tvOS' }));
  store.dispatch(setPlaylist(copy(1, 2, 3)));
  onTv = [1, 2, 3];
  // Reads `onTv` at the time of the call, so a second edit builds on what the first one wrote.
  jest.mocked(getQueueData).mockImplementation(async () => [
    {
      section: 'custom-queue',
      artworks: onTv.map((id) => ({ artworkID: id, artworkData: { id } as never })),
    },
  ]);
  jest.mocked(setQueuePlaylist).mockImplementation(async (_id, sections: QueueSection[]) => {
    onTv = sections[0].artworks.map(({ artworkID }) => artworkID);
    return sections;
  });
});

test('quick edits follow each other, and take in what has come to the TV meanwhile', async () => {
  onTv = [1, 2, 3, 4];
  // The first edit removes 2 and the second, starting from [1, 3], removes 1. Applied in turn to
  // [1, 2, 3, 4], they leave [3, 4].
  const edits = [editTvQueue(copy(1, 3)), editTvQueue(copy(3))];
  expect(shown()).toEqual([3]);
  expect(await Promise.all(edits)).toEqual([true, true]);
  expect(onTv).toEqual([3, 4]);
  expect(shown()).toEqual([3, 4]);
});

test('shows what another device has swapped meanwhile', async () => {
  onTv = [1, 3, 4];
  // The edit only removes 3. The 2 that is gone from the TV must not come back with it.
  await editTvQueue(copy(1, 2));
  expect(onTv).toEqual([1, 4]);
  expect(shown()).toEqual([1, 4]);
});

test('what came while the person was dragging stays', async () => {
  const original = store.getState().aaTVPlayer.playlist;
  onTv = [1, 2, 3, 4];
  store.dispatch(setPlaylist(copy(1, 2, 3, 4)));
  // Without `original`, the edit would be compared with [1, 2, 3, 4], and the missing 4 would pass
  // for a removal.
  await editTvQueue(copy(3, 1, 2), { original });
  expect([onTv, shown()]).toEqual([
    [3, 4, 1, 2],
    [3, 4, 1, 2],
  ]);
});

test('a refused edit is told and taken back', async () => {
  // Replaces the implementation for one call, so `onTv` stays as it was.
  jest.mocked(setQueuePlaylist).mockResolvedValueOnce(undefined);
  expect(await editTvQueue(copy(1))).toBe(false);
  expect([shown(), onTv]).toEqual([
    [1, 2, 3],
    [1, 2, 3],
  ]);

  jest.mocked(getQueueData).mockResolvedValue(undefined);
  expect(await editTvQueue(copy())).toBe(false);
  expect(shown()).toEqual([1, 2, 3]);
  expect(showShortToast).toHaveBeenCalledTimes(2);
});
