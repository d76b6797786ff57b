/*
 * Checks which command and data sendToTv makes of each kind of shipment, and what follows the
 * reply. The store is real and holds the phone's queue, while the command service and the system
 * alert are mocked. Before each test the queue is filled with works 1 and 2 and the unedited
 * channel 20, and the service accepts everything.
 */
import { sendCommandToDevice } from '@/api/tv-commands';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { DisplayDevice } from '@/models/display';
import type { Queue } from '@/models/queue';
import { systemAlert } from '@/platform/system-alert';
import { reset, store } from '@/store/store';
import { setCurrentVideo, setPlaylist } from '@/store/video-player';

import { sendToTv, type TvShipment } from './send-to-tv';

jest.mock('@/api/tv-commands');
jest.mock('@/platform/system-alert');

const tv = { id: 5, name: 'Hall', platform: 'tvOS' } as DisplayDevice;
const channel = { id: 20, type: 'AC', artworks: [] } as unknown as Channel;
/**
 * A truthy basedOn marks the channel as edited by the user.
 */
const queue = (basedOn: boolean) =>
  ({ artworks: [{ id: 1 }, { id: 2 }], channels: [{ ...channel, basedOn }] }) as unknown as Queue;

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(reset());
  store.dispatch(setPlaylist(queue(false)));
  jest.mocked(sendCommandToDevice).mockResolvedValue(true);
});

const played = () => store.getState().recentlyPlayedContent.channels.map(({ id }) => id);

const QUEUE_WORKS = { queueAWs: [1, 2] };

// Each row holds a shipment, its command and the data besides the method. In the third, the given
// works replace those of the queue, and the current work 9 is among them, so it is chosen over the
// first one, 3.
test.each<[TvShipment, string, object]>([
  [{ type: 'QUEUE' }, 'PlayerSyncQueue', { awID: 9, chID: 20, ...QUEUE_WORKS, queueCHs: [20] }],
  // The current work isn't among the queue's single works, so the first of those plays.
  [{ type: 'PLAYBACK_QUEUE' }, 'PlayerSyncQueue', { awID: 1, ...QUEUE_WORKS, queueCHs: [] }],
  [
    { type: 'PLAYBACK_QUEUE', artworks: [{ id: 3 }, { id: 9 }] as Artwork[] },
    'PlayerSyncQueue',
    { awID: 9, queueAWs: [3, 9], queueCHs: [] },
  ],
  [{ type: 'VAULT' }, 'PlayerPlayVault', {}],
  [{ type: 'CHANNEL', channel }, 'PlayerSendChannelsAndArtworks', { chID: 20 }],
])('%j is sent as %s', async (shipment, command, data) => {
  store.dispatch(setCurrentVideo({ awID: 9, chID: 20 }));
  expect(await sendToTv(tv, shipment, 'Play')).toBe(true);
  expect(sendCommandToDevice).toHaveBeenCalledWith(5, command, { method: 'Play', ...data });
  expect(systemAlert).not.toHaveBeenCalled();
});

test('a channel counts as played once the service has taken it, unless the remote sent it', async () => {
  // Refuses just the first call; the second is accepted, so only isFromRemote keeps its channel
  // out of the list.
  jest.mocked(sendCommandToDevice).mockResolvedValueOnce(false);
  expect(await sendToTv(tv, { type: 'CHANNEL', channel }, 'Play')).toBe(false);
  await sendToTv(tv, { type: 'CHANNEL', channel, isFromRemote: true }, 'Play');
  expect(played()).toEqual([]);
  // The channel has an artworks array and no edits, so it is stored as it is, without a request,
  // before sendToTv returns.
  await sendToTv(tv, { type: 'CHANNEL', channel }, 'Play');
  expect(played()).toEqual([20]);
});

test('an empty queue never replaces what the TV has', async () => {
  store.dispatch(setPlaylist({ artworks: [], channels: [] }));
  // Both types describe empty lists here, and "Replace" then stops before the command.
  for (const type of ['QUEUE', 'PLAYBACK_QUEUE'] as const) {
    expect(await sendToTv(tv, { type }, 'Replace')).toBe(false);
  }
  expect(sendCommandToDevice).not.toHaveBeenCalled();
});

test('people hear that the TV plays a channel without their changes', async () => {
  store.dispatch(setPlaylist(queue(true)));
  // Favorites don't come from the phone's queue, so its edited channel doesn't matter.
  await sendToTv(tv, { type: 'FAVORITES' }, 'Play');
  expect(systemAlert).not.toHaveBeenCalled();
  await sendToTv(tv, { type: 'PLAYBACK_QUEUE' }, 'Play');
  expect(systemAlert).toHaveBeenCalledTimes(1);
});
