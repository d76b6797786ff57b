import type { DisplayDevice, DisplayGroup } from './display';

/** The group that holds the displays of no group. */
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

/** The list with one more display, which is in no group. */
export function withDisplay(groups: DisplayGroup[], display: DisplayDevice): DisplayGroup[] {
  const loose = groups.find((group) => !isNamedGroup(group)) ?? { id: UNGROUPED, devices: [] };
  return [{ ...loose, devices: [...loose.devices, display] }, ...groups.filter(isNamedGroup)];
}

/** The first display there is. */
export function getFirstDevice(groups: Groups): DisplayDevice | null {
  const group = groups?.find(({ devices }) => devices?.length);
  if (!group) return null;
  return group.name ? { ...group.devices[0], isInGroup: true } : group.devices[0];
}

/** The group that a display belongs to now, whatever its own record says. */
export const findGroupOf = (groups: Groups, id: DisplayDevice['id'] | undefined) =>
  groups?.find((group) => isNamedGroup(group) && group.devices?.some((device) => device.id === id));

/** What can be steered: a display, or a group with the members that it had when it was chosen. */
interface Steered {
  id?: DisplayDevice['id'] | DisplayGroup['id'];
  devices?: DisplayDevice[];
}

/** The members of a group as they are now; those that it was chosen with only while no list is loaded. */
export const getGroupMembers = (groups: Groups, { id, devices = [] }: Steered): DisplayDevice[] =>
  groups ? (groups.find((group) => group.id === id)?.devices ?? []) : devices;

/** The displays that an order reaches: the one that it is for, or all of a group. */
function getTargetIds(groups: Groups, steered: Steered): DisplayDevice['id'][] {
  if (steered.devices) return getGroupMembers(groups, steered).map(({ id }) => id);
  return typeof steered.id === 'number' ? [steered.id] : [];
}

/** How older players are addressed: a display by its id, a group by those of its members. Nothing for nobody. */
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

/** The displays that were heard of last, the latest first. */
export function getLastAccessedDevices(devices: DisplayDevice[], limit = 3): DisplayDevice[] {
  return devices
    .filter(({ last_accessed }) => typeof last_accessed === 'string' && last_accessed)
    .sort((a, b) => (b.last_accessed ?? '').localeCompare(a.last_accessed ?? ''))
    .slice(0, limit);
}

/** Those of the recent displays that are still the person's, in the order of the ids. */
export function getRecentDisplays(
  groups: Groups,
  recentIds: DisplayDevice['id'][],
  limit = 3,
): DisplayDevice[] {
  const displays = getAllConnectedDevices(groups);
  return recentIds.flatMap((id) => displays.find((display) => display.id === id) ?? []).slice(0, limit);
}
