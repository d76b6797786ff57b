import { isWholeList } from '@/platform/sent-json';

import type { DisplayDevice, DisplayGroup } from './display';

/** Id of the group that holds the displays without a group. */
const UNGROUPED = '0';

type Groups = DisplayGroup[] | null | undefined;

export const isNamedGroup = ({ id }: DisplayGroup) => id !== UNGROUPED;

/** Every display of the person, with the name of the group that lists it. */
export function getAllConnectedDevices(groups: Groups): DisplayDevice[] {
  return (groups ?? []).flatMap((group) =>
    isNamedGroup(group)
      ? (group.devices ?? []).map((device) => ({ ...device, groupName: group.name }))
      : (group.devices ?? []),
  );
}

/** Adds a display without a group to the list. */
export function withDisplay(groups: DisplayGroup[], display: DisplayDevice): DisplayGroup[] {
  const loose = groups.find((group) => !isNamedGroup(group)) ?? { id: UNGROUPED, devices: [] };
  return [{ ...loose, devices: [...loose.devices, display] }, ...groups.filter(isNamedGroup)];
}

export function getFirstDevice(groups: Groups): DisplayDevice | null {
  const group = groups?.find(({ devices }) => devices?.length);
  if (!group) return null;
  return group.name ? { ...group.devices[0], isInGroup: true } : group.devices[0];
}

/** Looks the group up in the list, since the display's own record may be out of date. */
export const findGroupOf = (groups: Groups, id: DisplayDevice['id'] | undefined) =>
  groups?.find((group) => isNamedGroup(group) && group.devices?.some((device) => device.id === id));

/** A steered display, or a group with the members that it had when it was chosen. */
interface Steered {
  id?: DisplayDevice['id'] | DisplayGroup['id'];
  devices?: DisplayDevice[];
}

/** The current members of a group; while the list or the group's record can't be read, those that it was chosen with. */
export const getGroupMembers = (groups: Groups, { id, devices = [] }: Steered): DisplayDevice[] =>
  groups?.find((group) => group.id === id)?.devices ?? (isWholeList(groups) ? [] : devices);

/** The displays that a command goes to: a single one, or all of a group. */
function getTargetIds(groups: Groups, steered: Steered): DisplayDevice['id'][] {
  if (steered.devices) return getGroupMembers(groups, steered).map(({ id }) => id);
  return typeof steered.id === 'number' ? [steered.id] : [];
}

/** The ids that a command to older players is addressed to; undefined when there are none. */
export function getPlayerAddress(
  groups: Groups,
  steered: Steered,
): DisplayDevice['id'] | DisplayDevice['id'][] | undefined {
  const ids = getTargetIds(groups, steered);
  if (!ids.length) return undefined;
  return steered.devices ? ids : ids[0];
}

export const isDeviceAvailInList = (groups: Groups, id: DisplayDevice['id'] | undefined) =>
  groups?.some(({ devices }) => devices?.some((device) => device.id === id)) ?? false;

export const isAnyDeviceAvail = (groups: Groups): boolean | 'not loaded' =>
  groups ? groups.some(({ devices }) => devices?.length > 0) : 'not loaded';

/** The displays with the latest contact, newest first. */
export function getLastAccessedDevices(devices: DisplayDevice[], limit = 3): DisplayDevice[] {
  return devices
    .filter(({ last_accessed }) => typeof last_accessed === 'string' && last_accessed)
    .sort((a, b) => (b.last_accessed ?? '').localeCompare(a.last_accessed ?? ''))
    .slice(0, limit);
}

/** The recent displays that the person still has, in the order of `recentIds`. */
export function getRecentDisplays(
  groups: Groups,
  recentIds: DisplayDevice['id'][],
  limit = 3,
): DisplayDevice[] {
  const displays = getAllConnectedDevices(groups);
  return recentIds.flatMap((id) => displays.find((display) => display.id === id) ?? []).slice(0, limit);
}
