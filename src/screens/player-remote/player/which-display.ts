import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { getAllConnectedDevices, getFirstDevice } from '@/models/display-groups';
import { detectTVType } from '@/models/display-platforms';
import { isWhole } from '@/platform/sent-json';
import type { CurrentDisplay } from '@/store/remote';

type Answer =
  /** The steered display is right, or nothing is steered yet. */
  | { is: 'right' }
  | { is: 'group' }
  /** A TV app, which has its own remote. */
  | { is: 'tvApp'; display: CurrentDisplay }
  /** The steered display was deleted; this one replaces it. */
  | { is: 'other'; display: DisplayDevice }
  | { is: 'none' };

/** What the remote of older players should show, by the current list of displays. */
export function whichDisplay(
  current: CurrentDisplay,
  groups: DisplayGroup[] | null,
  lastSteered?: Partial<DisplayDevice> | null,
): Answer {
  if (current.devices) return { is: 'group' };
  if (current.id === undefined) return { is: 'right' };
  const displays = getAllConnectedDevices(groups);
  // Without a list, keeps the steered display.
  const display = groups ? displays.find(({ id }) => id === current.id) : current;
  if (display) {
    return detectTVType(display.platform).isNewTVPlatform ? { is: 'tvApp', display } : { is: 'right' };
  }
  // Its record may be one that can't be read.
  if (!isWhole(groups)) return { is: 'right' };
  const other = displays.find(({ id }) => id === lastSteered?.id) ?? getFirstDevice(groups);
  return other ? { is: 'other', display: other } : { is: 'none' };
}
