/*
 * Runs sendToDisplay against mocked API modules and the real store, so that toasts, alerts, the
 * opened modal and the recent lists are read from the state the code leaves behind. The send
 * helper starts a shipment and then runs the fake timers to their end, because sendToDisplay
 * returns while its requests are still under way. The replies set up before each test let a
 * shipment succeed; a test replaces just those that it needs to fail or differ.
 */
import { getChannelData } from '@/api/content';
import { sendContentOnTizen } from '@/api/display-commands';
import { getDeviceCurrentStatus, getDevicesAndGroupsByUser, getDeviceSettings } from '@/api/displays';
import { sendCommandToDevice } from '@/api/tv-commands';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { DisplayDevice } from '@/models/display';
import type { PlayOnContent } from '@/models/play-on-content';
import { NavigationService } from '@/routes/navigation-service';
import { closeAlert } from '@/store/alert';
import { reset, store } from '@/store/store';
import { showNextToast } from '@/store/toast';

import { sendToDisplay } from './send-to-display';

jest.mock('@/api/content');
jest.mock('@/api/display-commands');
jest.mock('@/api/displays');
jest.mock('@/api/tv-commands');

const refuse = jest.fn();
const display = (platform: string) => ({ id: 5, name: 'Hall', platform, is_online: true }) as DisplayDevice;
/**
 * The three ids differ, so a mix-up of work, collection and channel shows in the expected calls.
 */
const artwork = { id: 7, collectionID: 55, chID: 20 } as unknown as Artwork;
const channel = { id: 20, type: 'AC', visible: true } as Channel;

async function send(platform: string, content: PlayOnContent, isFromArtTour = false) {
  // The tour passes no window, so nothing can be closed; otherwise the window is the spied
  // NavigationService.
  const here = isFromArtTour ? undefined : () => NavigationService;
  const isTaken = sendToDisplay(display(platform), { content, isFromArtTour, here, refuse });
  await jest.runAllTimersAsync();
  return isTaken;
}

const toast = () => store.getState().toast.currentToast?.text;
const alert = () => store.getState().alert.currentAlert;

beforeEach(() => {
  // The clock stands 51 seconds after the last contact mocked below, recent enough for the older
  // player not to count as offline.
  jest.useFakeTimers({ now: new Date('2024-03-05T07:09:00Z') });
  jest.clearAllMocks();
  store.dispatch(reset());
  // Moves through the waiting toasts until none is current, so that a test sees only its own.
  while (toast()) store.dispatch(showNextToast());
  jest.spyOn(NavigationService, 'back').mockReturnValue();
  jest.spyOn(NavigationService, 'navigate').mockReturnValue();
  jest.mocked(sendCommandToDevice).mockResolvedValue(true);
  jest.mocked(sendContentOnTizen).mockResolvedValue({});
  jest.mocked(getDeviceCurrentStatus).mockResolvedValue({ last_accessed: '2024-03-05 07:08:09' });
  // One patch number above 0.3.217, the last version that is turned away.
  jest.mocked(getDeviceSettings).mockResolvedValue({ Info: { AppVersion: '0.3.218' } } as never);
  jest.mocked(getChannelData).mockResolvedValue(channel);
});
afterEach(() => jest.useRealTimers());

test('an artwork plays on a TV app at once; from the tour the person stays for the next display', async () => {
  await send('webOS', { kind: 'artwork', artwork });
  expect(sendCommandToDevice).toHaveBeenCalledWith(5, 'PlayerSendChannelsAndArtworks', {
    method: 'Play',
    awID: 7,
    chID: 20,
  });
  expect(toast()).toBe('Added to LG TV playback queue');
  expect(NavigationService.back).toHaveBeenCalledTimes(1);
  await send('webOS', { kind: 'artwork', artwork }, true);
  // Still one call, the one from the first send.
  expect(NavigationService.back).toHaveBeenCalledTimes(1);
  // Two sends to the same display leave one entry.
  expect(store.getState().remote.recentDevices).toEqual([5]);
});

test('a TV that was off when the list was read is asked for again', async () => {
  // The record passed in stays offline in both rounds; only the reloaded list differs.
  const off = { ...display('webOS'), is_online: false };
  const isTold = async (isOnline: boolean) => {
    const devices = [{ id: '0', devices: [{ ...off, is_online: isOnline }] }];
    jest.mocked(getDevicesAndGroupsByUser).mockResolvedValue({ devices });
    sendToDisplay(off, { content: { kind: 'artwork', artwork }, isFromArtTour: true, refuse });
    await jest.runAllTimersAsync();
    return jest.mocked(sendCommandToDevice).mock.calls.length;
  };
  expect(await isTold(false)).toBe(0);
  expect(toast()).toContain('offline');
  // Calls add up over both rounds: none in the first, one in the second.
  expect(await isTold(true)).toBe(1);
});

test('the loose works of the phone’s queue are asked for as a queue, and are no channel to remember', async () => {
  const loose = { name: 'Playback Queue', artworks: [artwork], isCustomQueue: true } as unknown as Channel;
  await send('tvOS', { kind: 'channel', channel: loose });
  // The modal gets no channel, since the loose works only look like one.
  expect(store.getState().modals.openedModal).toMatchObject({ type: 'PLAYBACK_QUEUE', data: undefined });
});

// The ids stand in the order work, collection, channel. The channel has no collectionID, which
// becomes 0, and its work id 0 stands for the whole channel.
test.each<[string, PlayOnContent, number[]]>([
  ['a channel', { kind: 'channel', channel }, [0, 0, 20]],
  ['an artwork', { kind: 'artwork', artwork }, [7, 55, 20]],
  ['what the player plays', { kind: 'player', artwork, channel }, [7, 55, 20]],
])('an older Samsung player takes %s by its ids', async (_, content, ids) => {
  await send('tizen', content);
  expect(sendContentOnTizen).toHaveBeenCalledWith(5, ...ids);
  expect(toast()).toBe('Added to Samsung TV playback queue');
  expect(NavigationService.navigate).toHaveBeenCalledWith('Remote', undefined);
});

test('an older Samsung player takes nothing that stands in no public channel', async () => {
  // The mocked getChannelData would return a visible channel, so the refusal here comes from the
  // missing channel id alone.
  await send('tizen', { kind: 'artwork', artwork: { ...artwork, chID: undefined } as Artwork });
  // Only the value true counts as public; a truthy 1 doesn't.
  await send('tizen', { kind: 'channel', channel: { ...channel, visible: 1 as unknown as boolean } });
  await send('tizen', { kind: 'player', artwork, channel: null });
  expect(refuse.mock.calls).toEqual([['tizen'], ['tizen'], ['tizen']]);
  expect(sendContentOnTizen).not.toHaveBeenCalled();
});

test('what was refused or got no answer says so and confirms nothing', async () => {
  jest.mocked(sendCommandToDevice).mockResolvedValue(false);
  // A missing reply counts as not accepted, just like the false from the TV command.
  jest.mocked(sendContentOnTizen).mockResolvedValue(undefined);
  for (const platform of ['tvOS', 'tizen']) {
    await send(platform, { kind: 'artwork', artwork });
    expect(alert()).toBeTruthy();
    // Closed in each round, so that the second platform has to raise its own alert.
    store.dispatch(closeAlert());
    expect(alert()).toBeNull();
  }
  expect(toast()).toBeUndefined();
  expect(store.getState().recentlyPlayedContent.artworks).toEqual([]);
});

test('the player in a browser takes nothing and isn’t marked as used', async () => {
  expect(await send('webPlayer', { kind: 'channel', channel })).toBe(false);
  // True although nothing is sent: the refusal reaches the person through the callback.
  expect(await send('minix', { kind: 'channel', channel })).toBe(true);
  expect(refuse.mock.calls).toEqual([['minix']]);
});
