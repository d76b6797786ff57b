/*
 * Runs the lookups over one small fixture: display 1 in the nameless group "0", displays 2 and 3
 * in "Lobby". The last test then steers "Lobby" while the list is in four different states.
 */
import { readEntries } from '@/platform/sent-json';

import type { DisplayGroup } from './display';
import {
  findGroupOf,
  getAllConnectedDevices,
  getFirstDevice,
  getPlayerAddress,
  isAnyDeviceAvail,
  isDeviceAvailInList,
} from './display-groups';

const group = (id: string, name: string, ...ids: number[]) =>
  ({ id, name, devices: ids.map((device) => ({ id: device, name: `TV ${device}` })) }) as DisplayGroup;

const groups = [group('0', '', 1), group('8', 'Lobby', 2, 3)];

test('the displays of all groups in one list, each with the name of its group', () => {
  expect(getAllConnectedDevices(groups).map(({ id, groupName }) => [id, groupName])).toEqual([
    [1, undefined],
    [2, 'Lobby'],
    [3, 'Lobby'],
  ]);
  expect(getAllConnectedDevices(null)).toEqual([]);
});

test('where a display stands', () => {
  expect(findGroupOf(groups, 2)?.name).toBe('Lobby');
  expect(findGroupOf(groups, 1)).toBeUndefined();
  expect([1, 3, 9].map((id) => isDeviceAvailInList(groups, id))).toEqual([true, true, false]);
  expect(getFirstDevice(groups)).toEqual(groups[0].devices[0]);
  // The empty group is passed over, and display 2 is marked `isInGroup` because its group has a
  // name.
  expect(getFirstDevice([group('0', ''), groups[1]])).toMatchObject({ id: 2, isInGroup: true });
  expect([null, [], [group('0', '')], groups].map(isAnyDeviceAvail)).toEqual([
    'not loaded',
    false,
    false,
    true,
  ]);
});

test('a group whose record can’t be read is steered as it was chosen, a deleted one no more', () => {
  const withGap = readEntries(groups, (entry) => (entry.id === '8' ? undefined : entry));
  const steered = { id: '8', devices: groups[1].devices.slice(1) };
  // Without a list, or with a gap in it, the remembered member 3 is addressed. A found group gives
  // its current members, 2 and 3; a whole list without "8" gives no members, hence undefined.
  expect([null, groups, withGap, [groups[0]]].map((list) => getPlayerAddress(list, steered))).toEqual([
    [3],
    [2, 3],
    [3],
    undefined,
  ]);
});
