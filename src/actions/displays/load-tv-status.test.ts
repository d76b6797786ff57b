/*
 * Runs `loadTvStatus` on the real store with mocked requests, and checks which work and channel
 * end up as playing. The tests go through the places where the work can be found, and then change
 * the store in the middle of a request.
 */
import { getArtworkData, getChannelData } from '@/api/content';
import { getDeviceCurrentStatus } from '@/api/displays';
import type { CurrentStatus } from '@/models/display';
import { setPlaylist } from '@/store/aa-tv-player';
import { setCurrent, setStatus } from '@/store/remote';
import { reset, store } from '@/store/store';

import { loadTvStatus } from './load-tv-status';

jest.mock('@/api/content');
jest.mock('@/api/displays');

/**
 * Answers a single request, so a test queues a report before each load. `downloads` lists the ids
 * of the works that the TV holds.
 */
const reports = (current_status: CurrentStatus, downloads: number[] = []) =>
  jest.mocked(getDeviceCurrentStatus).mockResolvedValueOnce({
    current_status,
    downloads: {
      downloads: downloads.map((artworkID) => ({ artworkID, fileSize: 1, status: '' })),
      storage: { totalSpace: 1, freeSpace: 1 },
    },
  });
/**
 * The last value is undefined if no work is shown, and false if the report has a list of downloads
 * without the work.
 */
const playing = () => {
  const { currentArtwork, currentChannel } = store.getState().aaTVPlayer;
  return [currentArtwork?.id, currentChannel?.id, currentArtwork?.downloaded];
};

beforeEach(() => {
  jest.resetAllMocks();
  store.dispatch(reset());
  store.dispatch(setCurrent({ id: 101, platform: 'tvOS' }));
  jest.mocked(getArtworkData).mockImplementation(async (id) => ({ id: Number(id) }) as never);
  // Channel 10 contains only work 3; other works have to come from `getArtworkData` or the queue.
  jest.mocked(getChannelData).mockResolvedValue({ id: 10, artworks: [{ id: 3 }] } as never);
});

test('finds the playing work in its channel, or by itself, and keeps it without an answer', async () => {
  reports({ currentArtwork: 3, originalArtworkChannelID: 10 }, [3]);
  await loadTvStatus();
  expect(playing()).toEqual([3, 10, true]);

  // Without a status, the playing work isn't looked up again, so the store keeps work 3.
  jest.mocked(getDeviceCurrentStatus).mockResolvedValueOnce(undefined);
  expect(await loadTvStatus()).toBe(false);
  expect(playing()).toEqual([3, 10, true]);

  // The channel no longer contains the work.
  reports({ currentArtwork: 4, originalArtworkChannelID: 10 });
  await loadTvStatus();
  expect(playing()).toEqual([4, undefined, false]);

  // The request for the work fails, but the queue contains it.
  store.dispatch(setPlaylist({ artworks: [{ id: 5 }] as never, channels: [] }));
  jest.mocked(getArtworkData).mockResolvedValueOnce(undefined);
  reports({ currentArtwork: 5, originalArtworkChannelID: 'custom' });
  await loadTvStatus();
  expect(playing()).toEqual([5, undefined, false]);

  reports({});
  await loadTvStatus();
  expect(playing()).toEqual([undefined, undefined, undefined]);
});

test('a work that gave way to another meanwhile is not shown, nor one of another TV', async () => {
  // The TV goes on to work 8 while 7 is being read. The places before and after differ, so the
  // lookup starts again; this implementation serves one call, and 8 gets the usual one.
  jest.mocked(getArtworkData).mockImplementationOnce(async (id) => {
    store.dispatch(setStatus({ current_status: { currentArtwork: 8 } }));
    return { id: Number(id) } as never;
  });
  reports({ currentArtwork: 7 });
  await loadTvStatus();
  expect(playing()[0]).toBe(8);

  // Another TV is selected during the request, so work 9 is dropped instead of being shown on the
  // remote of 102.
  jest.mocked(getArtworkData).mockImplementationOnce(async (id) => {
    store.dispatch(setCurrent({ id: 102, platform: 'tvOS' }));
    return { id: Number(id) } as never;
  });
  reports({ currentArtwork: 9 });
  await loadTvStatus();
  expect(playing()[0]).toBeUndefined();
});
