/*
 * Checks how the steered TV's queue gets from the server's sections into the store, and when the
 * held queue must stay. Requests are mocked and the store is real. Display 101 is selected before
 * each test, since without a steered display nothing is read.
 */
import { getChannelData } from '@/api/content';
import { getQueueData } from '@/api/tv-commands';
import type { QueueSection } from '@/models/display';
import { setPlaylist } from '@/store/aa-tv-player';
import { setCurrent } from '@/store/remote';
import { reset, store } from '@/store/store';

import { restoreQueueFromServer } from './restore-queue';

jest.mock('@/api/content');
jest.mock('@/api/tv-commands');

const work = (id: number, fields = {}) => ({
  artworkID: id,
  artworkData: { id },
  downloaded: false,
  ...fields,
});
/**
 * `held` lists the works the channel itself has, `artworks` the entries the display plays. The
 * channel's name depends on whether the two match.
 */
const channel = (channelID: number, held: number[], artworks: object[]) => ({
  section: 'channel',
  channelID,
  channelData: { id: channelID, name: `Channel ${channelID}`, artworks: held.map((id) => ({ id })) },
  artworks,
});
const answer = (...sections: object[]) => sections as QueueSection[];
const queue = () => store.getState().aaTVPlayer.playlist;

beforeEach(() => {
  // Unlike clearing, this also drops implementations, so getChannelData returns undefined here and
  // channel 12 can't be loaded.
  jest.resetAllMocks();
  store.dispatch(reset());
  store.dispatch(setCurrent({ id: 101 }));
});

it('names a channel by whether the display plays all of it, and loses none that can’t be read', async () => {
  jest
    .mocked(getQueueData)
    .mockResolvedValue(
      answer(
        { section: 'custom-queue', artworks: [work(1, { downloaded: true }), { artworkID: 2 }] },
        channel(10, [3, 4], [work(3, { originalChannelID: 10 }), work(4)]),
        channel(11, [5, 6], [work(6), work(5, { originalChannelID: 'custom' })]),
        { section: 'channel', channelID: 12, artworks: [work(7)] },
      ),
    );
  expect(await restoreQueueFromServer()).toBe(true);
  expect(getChannelData).toHaveBeenCalledWith(12);
  // Work 2 came without artworkData, so there is nothing to show and it is left out.
  expect(queue().artworks).toEqual([{ id: 1, downloaded: true }]);
  // Channel 10 holds 3, 4 and plays 3, 4, so it keeps its name. Channel 11 holds 5, 6 but plays 6,
  // 5: a different order is enough for the prefix. Channel 12 gets the substitute name, and its
  // name has no prefix because its own works are unknown.
  expect(queue().channels.map(({ id, name }) => [id, name])).toEqual([
    [10, 'Channel 10'],
    [11, 'Based on Channel 11'],
    [12, 'Artworks'],
  ]);
  const origins = queue().channels.map(({ artworks = [] }) =>
    artworks.map((artwork) => [artwork.id, 'originalChannelID' in artwork && artwork.originalChannelID]),
  );
  // Work 3 names channel 10, the one it is in, so its origin is dropped. Work 5 comes from
  // 'custom', not 11, and keeps it.
  expect(origins).toEqual([
    [
      [3, false],
      [4, false],
    ],
    [
      [6, false],
      [5, 'custom'],
    ],
    [[7, false]],
  ]);

  const held = queue();
  await restoreQueueFromServer();
  // An equal queue is not stored again, so the object itself stays the same.
  expect(queue()).toBe(held);
});

it('keeps the queue without an answer, after an edit, and for another display', async () => {
  const edited = { artworks: [{ id: 8 }], channels: [] } as never;
  store.dispatch(setPlaylist(edited));
  jest.mocked(getQueueData).mockResolvedValueOnce(undefined);
  expect(await restoreQueueFromServer()).toBe(false);
  expect(queue()).toBe(edited);

  // The user edits the queue during the request, so it is read again.
  jest.mocked(getQueueData).mockImplementationOnce(async () => {
    // A copy with equal contents already counts as an edit, because the held queue is compared by
    // identity. The answer with work 1 is dropped and the second one, with work 9, is stored.
    store.dispatch(setPlaylist({ ...queue() }));
    return answer({ section: 'custom-queue', artworks: [work(1)] });
  });
  jest.mocked(getQueueData).mockResolvedValueOnce(answer({ section: 'custom-queue', artworks: [work(9)] }));
  await restoreQueueFromServer();
  expect(queue().artworks.map(({ id }) => id)).toEqual([9]);

  jest.mocked(getQueueData).mockImplementationOnce(async () => {
    store.dispatch(setCurrent({ id: 102 }));
    return answer();
  });
  expect(await restoreQueueFromServer()).toBe(false);
  // The answer for 101 is not stored after the switch, and the queue of 102 starts empty.
  expect(queue().artworks).toEqual([]);
});

it('reads once more, not for each piece of news, while a read is on its way', async () => {
  jest.mocked(getQueueData).mockImplementation(async () => {
    // The delay keeps the first read running while the other calls arrive.
    await new Promise((resolve) => setTimeout(resolve, 5));
    return answer({ section: 'custom-queue', artworks: [work(1)] });
  });
  const news = Array.from({ length: 50 }, restoreQueueFromServer);
  expect(await Promise.all(news)).toEqual(news.map(() => true));
  // One request for the first call, and one more shared by the 49 that came during it.
  expect(getQueueData).toHaveBeenCalledTimes(2);
});
