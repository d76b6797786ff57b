/*
 * Runs `pairDisplay` on the real store with mocked requests and alerts. A pairing can succeed, be
 * refused or go unanswered, and the list of displays can come, fail or hang; the tests check the
 * returned display, the stored list and which display is selected afterwards.
 */
import { attachDevice, getDevicesAndGroupsByUser } from '@/api/displays';
import type { DisplayDevice } from '@/models/display';
import { isDeviceAvailInList } from '@/models/display-groups';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import { setCurrent, setDevices } from '@/store/remote';
import { reset, store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { pairDisplay } from './pair-display';

jest.mock('@/api/displays');
jest.mock('@/platform/system-alert');

const steered = { id: 5, name: 'Kitchen', platform: 'tvOS' } as DisplayDevice;
/**
 * This platform counts as an older player, so the display is also added to the recent ones when it
 * is selected. A TV app such as `tizenAATV` is not.
 */
const display = { id: 906, name: 'Hall', platform: 'tizen' } as DisplayDevice;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch(reset());
  // Without a user id, `pairDisplay` returns before it sends a request.
  store.dispatch(setUserData({ id: 1 } as never));
  store.dispatch(setDevices([{ id: '71', name: 'Gallery', devices: [steered] }]));
  store.dispatch(setCurrent(steered));
  jest.mocked(attachDevice).mockResolvedValue({ data: display });
  // By default the list can't be read, so the store keeps the one set above, and the paired
  // display has to be added to it.
  jest.mocked(getDevicesAndGroupsByUser).mockResolvedValue(undefined);
});
afterEach(() => jest.useRealTimers());

// The second value stands in for the page: it returns the navigation while people are there and
// undefined once they have left. In the second case display 5 stays selected and nothing is added
// to the recent ones.
test.each([
  ['is steered at once', () => NavigationService, 906, [906]],
  ['leaves people who have gone on the one that they steer', () => undefined, 5, []],
])(
  'a paired display is in the list even when no new one can be read, and %s',
  async (_, here, id, recent) => {
    // Awaited only after the timers have run, since loading the list fails and may wait before it
    // tries again.
    const pairing = pairDisplay({ id: '906', code: '1234' }, here);
    await jest.runAllTimersAsync();
    expect(await pairing).toBe(display);
    const { devices, current, recentDevices } = store.getState().remote;
    expect(isDeviceAvailInList(devices, 906)).toBe(true);
    expect([current.id, recentDevices]).toEqual([id, recent]);
  },
);

test('a TV whose code people have just read counts as on until it reports', async () => {
  const tv = { id: 907, name: 'Lounge', platform: 'tizenAATV' } as DisplayDevice;
  // The reply lacks `is_online`, which is filled in for TV apps only.
  jest.mocked(attachDevice).mockResolvedValue({ data: tv });
  const pairing = pairDisplay({ id: '907', code: '1234' }, () => NavigationService);
  await jest.runAllTimersAsync();
  expect(await pairing).toMatchObject({ id: 907, is_online: true });
  expect(store.getState().remote.current).toMatchObject({ id: 907, is_online: true });
});

test('a display that is in the list is paired, also when the answer got lost', async () => {
  // Without a reply, the display is looked up in a freshly loaded list. The typed id is a string
  // and the listed one a number, so they are compared as strings.
  jest.mocked(attachDevice).mockResolvedValue(undefined);
  jest.mocked(getDevicesAndGroupsByUser).mockResolvedValue({ devices: [{ id: '0', devices: [display] }] });
  expect(await pairDisplay({ id: '906', code: '1234' }, () => NavigationService)).toEqual(display);
  expect(store.getState().remote.current.id).toBe(906);
});

test('a refusal is told at once, also if the display is in the list', async () => {
  // An error in the reply ends the pairing before the list is searched, so finding 906 there can't
  // turn the refusal into a success.
  jest.mocked(attachDevice).mockResolvedValue({ message: { type: 'error', text: 'Wrong code.' } } as never);
  jest.mocked(getDevicesAndGroupsByUser).mockResolvedValue({ devices: [{ id: '0', devices: [display] }] });
  expect(await pairDisplay({ id: '906', code: '1234' }, () => NavigationService)).toBeUndefined();
  expect(jest.mocked(systemAlert).mock.calls.flat()).toEqual(['Wrong code.']);
  expect(store.getState().remote.current.id).toBe(5);
});

test('a paired display is steered soon, however long the list of displays takes', async () => {
  // This request never settles, so the pairing can only finish because `waitBriefly` stops waiting
  // for it.
  jest.mocked(getDevicesAndGroupsByUser).mockReturnValue(new Promise(() => {}));
  const pairing = pairDisplay({ id: '906', code: '1234' }, () => NavigationService);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await pairing).toBe(display);
});
