import type { DisplayDevice, DisplayGroup } from '@/models/display';
import { getAllConnectedDevices, getFirstDevice } from '@/models/display-groups';
import { detectTVType } from '@/models/display-platforms';
import type { CurrentDisplay } from '@/store/remote';

type Answer =
  /** The steered one, or none yet. */
  | { is: 'right' }
  | { is: 'group' }
  /** It has a remote of its own. */
  | { is: 'tvApp'; display: CurrentDisplay }
  /** The steered display has gone; another one takes its place. */
  | { is: 'other'; display: DisplayDevice }
  | { is: 'none' };

/** What the remote of older players has to show, by the list of displays as it is now. */
export function whichDisplay(
  current: CurrentDisplay,
  groups: DisplayGroup[] | null,
  lastSteered?: Partial<DisplayDevice> | null,
): Answer {
  if (current.devices) return { is: 'group' };
  if (current.id === undefined) return { is: 'right' };
  const displays = getAllConnectedDevices(groups);
  // Without a list the remote goes on with what it has.
  const display = groups ? displays.find(({ id }) => id === current.id) : current;
  if (display) {
    return detectTVType(display.platform).isNewTVPlatform ? { is: 'tvApp', display } : { is: 'right' };
  }
  const other = displays.find(({ id }) => id === lastSteered?.id) ?? getFirstDevice(groups);
  return other ? { is: 'other', display: other } : { is: 'none' };
}
