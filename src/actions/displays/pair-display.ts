import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { attachDevice } from '@/api/displays';
import type { DisplayDevice } from '@/models/display';
import { getAllConnectedDevices, isDeviceAvailInList, withDisplay } from '@/models/display-groups';
import { detectTVType } from '@/models/display-platforms';
import { readPlayerSettings } from '@/models/read-player-settings';
import { callAttention } from '@/platform/haptics';
import { forgetLaunchLink } from '@/platform/links';
import { systemAlert } from '@/platform/system-alert';
import { waitBriefly } from '@/platform/wait-briefly';
import type { Place } from '@/routes/place';
import { setCurrent, setDevices, updateRecentDevices, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';

import { loadDisplays } from './load-displays';

/** The data shown on a display, typed in or scanned from its QR code. */
export interface DisplayToPair {
  id: string;
  code: string;
  name?: string;
  type?: string | null;
}

type AttachedDisplay = DisplayDevice & { device_settings?: string };

/** An older player's record contains its settings as JSON. If that is invalid, the remote loads them. */
function readOlderPlayer({ device_settings, ...display }: AttachedDisplay): CurrentDisplay {
  try {
    return { ...display, settings: readPlayerSettings(JSON.parse(device_settings ?? '')) };
  } catch {
    return display;
  }
}

/** The answer to a pairing can get lost. */
const findOwn = async (id: string) =>
  getAllConnectedDevices(await loadDisplays()).find((display) => String(display.id) === id.trim());

/**
 * Pairs a display with the user's account, and selects it if they are still on the page: otherwise the display that
 * they steer by now stays selected. On failure shows a message and returns undefined.
 */
export async function pairDisplay(
  { id, code, name, type }: DisplayToPair,
  here: Place,
): Promise<DisplayDevice | undefined> {
  const { id: userId } = store.getState().userData;
  if (userId === undefined) return undefined;
  const reply = await attachDevice(id, code, userId, name, type);
  if (reply?.message?.type === 'error') {
    forgetLaunchLink();
    systemAlert(reply.message.text ?? '');
    return undefined;
  }
  const attached: AttachedDisplay | undefined = reply?.data ?? (await findOwn(id));
  if (!attached) {
    void showSomeErrorHappenedAlert();
    return undefined;
  }
  const isTvApp = detectTVType(attached.platform).isNewTVPlatform;
  // The reply has no `is_online`. The TV is on, since its screen has just shown the code.
  const display = isTvApp ? { is_online: true, ...attached } : attached;

  callAttention();
  forgetLaunchLink();
  await waitBriefly(loadDisplays());
  const { devices } = store.getState().remote;
  // A remote closes if its display isn't in the list, so it is added if the new list hasn't come.
  if (devices && !isDeviceAvailInList(devices, display.id)) {
    store.dispatch(setDevices(withDisplay(devices, display)));
  }
  if (!here()) return display;
  store.dispatch(setCurrent(isTvApp ? display : readOlderPlayer(display)));
  if (!isTvApp) store.dispatch(updateRecentDevices(display.id));
  return display;
}
