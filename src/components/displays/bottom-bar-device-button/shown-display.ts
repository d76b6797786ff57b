import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { getAllConnectedDevices, getRecentDisplays } from '@/models/display-groups';
import type { CurrentDisplay } from '@/store/remote';

/** The controlled display, else the last used, else the first; in its newest version. */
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
