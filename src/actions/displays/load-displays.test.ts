/*
 * Runs `loadDisplays` and `setDefaultRecentDisplays` on the real store, with only the request for
 * the list mocked. The cases turn on when the selected display or group may be dropped, what a
 * failed or overtaken load leaves behind, and the order of the recent displays.
 */
import { getDevicesAndGroupsByUser } from '@/api/displays';
import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { readDisplayGroup } from '@/models/read-displays';
import { isWhole } from '@/platform/sent-json';
import { setCurrent, setDeviceName, setDevices } from '@/store/remote';
import { reset, store } from '@/store/store';

import { loadDisplays, setDefaultRecentDisplays } from './load-displays';
import { notePresence } from './refresh-display-status';

jest.mock('@/api/displays');

const display = (id: number, last_accessed?: string) =>
  ({ id, name: `TV ${id}`, last_accessed }) as DisplayDevice;
/**
 * Display ids are numbers and group ids are strings. By date the order is 3, 4, 1; display 2 has
 * no date and so doesn't become a recent one.
 */
const groups: DisplayGroup[] = [
  { id: '0', name: '', devices: [display(1, '2025-03-01 10:00:00'), display(2)] },
  {
    id: '30',
    name: 'Lobby',
    devices: [display(3, '2025-03-03 10:00:00'), display(4, '2025-03-02 10:00:00')],
  },
];

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(reset());
});

it.each([
  ['a display of a group', 3, 3],
  ['a group', '30', '30'],
  ['a display that is gone', 9, undefined],
])('with %s selected', async (_, selected, kept) => {
  jest.mocked(getDevicesAndGroupsByUser).mockResolvedValue({ devices: groups });
  store.dispatch(setCurrent({ id: selected }));
  await loadDisplays();
  expect(store.getState().remote).toMatchObject({ devices: groups, current: kept ? { id: kept } : {} });
  // An empty object in `toMatchObject` matches whatever `current` holds, so the deselection needs
  // this check of the id.
  expect(store.getState().remote.current.id).toBe(kept);
});

it('takes a display for gone only if every record could be read, and a group also if there are none', async () => {
  // The second record has no id and is left out, which makes the list incomplete: display 9 could
  // be the one that is missing.
  const broken = readDisplayGroup({ id: '0', devices: [display(1), { name: 'No id' }] })!;
  jest.mocked(getDevicesAndGroupsByUser).mockResolvedValue({ devices: [broken] });
  store.dispatch(setCurrent({ id: 9 }));
  await loadDisplays();
  expect(store.getState().remote.current.id).toBe(9);
  // Reports about the others don't make the list complete.
  notePresence(1, true);
  store.dispatch(setDeviceName(1, 'Hall'));
  expect(store.getState().remote.devices).toMatchObject([{ devices: [{ name: 'Hall', is_online: true }] }]);
  expect(isWhole(store.getState().remote.devices)).toBe(false);

  jest.mocked(getDevicesAndGroupsByUser).mockResolvedValue({ devices: [] });
  // With an empty list, only the `devices` field of the selected one tells that it may be dropped.
  // An empty array is enough, as it is truthy.
  store.dispatch(setCurrent({ id: '30', devices: [] }));
  await loadDisplays();
  expect(store.getState().remote.current).toEqual({});
});

it('keeps what is held when the list can’t be read', async () => {
  jest.mocked(getDevicesAndGroupsByUser).mockResolvedValue(undefined);
  store.dispatch(setDevices(groups));
  store.dispatch(setCurrent({ id: 1 }));
  // Not awaited yet, because the failed request may be repeated after a wait, which passes only
  // when the fake timers run.
  const loading = loadDisplays();
  await jest.runAllTimersAsync();
  await loading;
  expect(store.getState().remote).toMatchObject({ devices: groups, current: { id: 1 } });
});

it('gives the newest list also to who asked before', async () => {
  // Holds the resolver of each request, so that the test decides when and in which order they are
  // answered.
  const answers: ((devices: DisplayGroup[]) => void)[] = [];
  jest
    .mocked(getDevicesAndGroupsByUser)
    .mockImplementation(() => new Promise((resolve) => answers.push((devices) => resolve({ devices }))));
  const [first, second] = [loadDisplays(), loadDisplays()];
  // The first load is no longer the newest, so its empty list isn't stored, and its promise goes
  // on to wait for the second.
  answers[0]([]);
  await jest.runAllTimersAsync();
  expect(store.getState().remote.devices).toBeNull();
  answers[1](groups);
  expect(await Promise.all([first, second])).toEqual([groups, groups]);
});

it('begins the recent displays with those heard of last', () => {
  setDefaultRecentDisplays(groups);
  // The ids are added from the oldest to the newest and each goes to the front, so 3, heard of
  // last, ends up first.
  expect(store.getState().remote.recentDevices).toEqual([3, 4, 1]);
  setDefaultRecentDisplays([{ ...groups[0], devices: [display(5, '2025-04-01 10:00:00')] }]);
  expect(store.getState().remote.recentDevices).toEqual([3, 4, 1]);
});
