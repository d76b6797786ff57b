import type { DisplayDevice, DisplayGroup } from './display';

/** The group that holds the displays of no group. */
const UNGROUPED = '0';

/** Every display of the person, with the name of the group that lists it. */
export function getAllConnectedDevices(groups: DisplayGroup[] | null | undefined): DisplayDevice[] {
  return (groups ?? []).flatMap(({ id, name, devices }) =>
    id === UNGROUPED ? (devices ?? []) : (devices ?? []).map((device) => ({ ...device, groupName: name })),
  );
}

/** The displays that were heard of last, the latest first. */
export function getLastAccessedDevices(devices: DisplayDevice[], limit: number): DisplayDevice[] {
  return devices
    .filter(({ last_accessed }) => last_accessed)
    .sort((a, b) => (b.last_accessed ?? '').localeCompare(a.last_accessed ?? ''))
    .slice(0, limit);
}
