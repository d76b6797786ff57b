/*
 * Checks how playOrPause reaches displays and what it leaves in the store. The requests and the
 * toast are mocked, while the store is real, so each test sets up a display, taps, and compares
 * the recorded calls with the status that remains. Some mocked requests also dispatch to the
 * store, which plays the part of news that arrives before the answer.
 */
import { devicePause, devicePlay } from '@/api/display-commands';
import { sendCommandToDevice } from '@/api/tv-commands';
import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { showShortToast } from '@/platform/short-toast';
import { setCurrent, setDevices, setStatus } from '@/store/remote';
import { reset, store } from '@/store/store';

import { playOrPause } from './play-or-pause';

jest.mock('@/api/display-commands');
jest.mock('@/api/tv-commands');
jest.mock('@/platform/short-toast');

const status = () => store.getState().remote.status.current_status;
const display = (id: number, platform: DisplayDevice['platform']) => ({ id, name: '', platform });

beforeEach(() => {
  // This forgets calls but keeps implementations, so each test sets the replies it needs.
  jest.clearAllMocks();
  store.dispatch(reset());
});

it('reaches the members that the group has now, and none when it has lost them all', async () => {
  jest.mocked(devicePause).mockResolvedValue({});
  const group: DisplayGroup = {
    id: '7',
    name: 'Gallery',
    devices: [display(1, 'tizen'), display(2, 'tizen')],
  };
  store.dispatch(setCurrent(group));
  await playOrPause(group, true);
  // The tap below still passes the old group with members 1 and 2. The request must go to 2 and 3,
  // because the members are looked up in the store's list.
  store.dispatch(setDevices([{ ...group, devices: [display(2, 'tizen'), display(3, 'minix')] }]));
  jest.mocked(devicePlay).mockResolvedValue({});
  await playOrPause(group, false);
  // An empty list leaves no address, so the last tap sends nothing and still counts as accepted:
  // one pause call in total and no toast.
  store.dispatch(setDevices([]));
  await playOrPause(group, true);
  expect(jest.mocked(devicePause).mock.calls).toEqual([[[1, 2]]]);
  expect(jest.mocked(devicePlay).mock.calls).toEqual([[[2, 3]]]);
  expect(showShortToast).not.toHaveBeenCalled();
});

it('takes a refused tap back, and nothing else that was reported meanwhile', async () => {
  const tv = display(1, 'tvOS');
  store.dispatch(setCurrent(tv));
  store.dispatch(setStatus({ current_status: { isPaused: false, currentArtwork: 1 } }));
  jest.mocked(sendCommandToDevice).mockImplementation(async () => {
    // The new state is shown before the display has answered.
    expect(status()?.isPaused).toBe(true);
    store.dispatch(setStatus({ current_status: { isPaused: false, currentArtwork: 2 } }));
    return false;
  });
  await playOrPause(tv, true);
  // Only the pause field is taken back. Artwork 2, reported during the request, stays.
  expect(status()).toEqual({ isPaused: false, currentArtwork: 2 });
  expect(showShortToast).toHaveBeenCalledTimes(1);

  jest.mocked(sendCommandToDevice).mockImplementation(async () => {
    store.dispatch(setCurrent(display(2, 'tvOS')));
    return false;
  });
  await playOrPause(tv, true);
  // The refusal belongs to display 1, so taking it back must not create a status for display 2.
  expect(status()).toBeUndefined();
});

it('remembers what a display was told that nobody steers yet, and so reports nothing', async () => {
  jest.useFakeTimers();
  jest.mocked(sendCommandToDevice).mockResolvedValue(true);
  await playOrPause(display(1, 'tvOS'), true);
  // Ten seconds without a report from the display must not turn the state back.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(status()?.isPaused).toBe(true);
  await playOrPause(display(1, 'tvOS'), false);
  expect(status()?.isPaused).toBe(false);
  expect(jest.mocked(sendCommandToDevice).mock.calls.map(([, command]) => command)).toEqual([
    'PlayerPause',
    'PlayerPlay',
  ]);
  jest.useRealTimers();
});
