import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { getAllConnectedDevices, getRecentDisplays } from '@/models/display-groups';
import type { CurrentDisplay } from '@/store/remote';

/** The one that the person steers; else the one used last, or just the first. Its record is the newest that there is. */
export function findShownDisplay(
  groups: DisplayGroup[] | null,
  current: CurrentDisplay,
  recentIds: DisplayDevice['id'][],
): CurrentDisplay | undefined {
  const displays = getAllConnectedDevices(groups);
  if (current.id !== undefined) {
    const listed = current.devices ? groups : displays;
    return { ...current, ...listed?.find(({ id }) => id === current.id) };
  }
  return getRecentDisplays(groups, recentIds)[0] ?? displays[0];
}
