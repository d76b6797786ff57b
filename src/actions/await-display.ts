import { getDeviceCurrentStatus, getDeviceSettings } from '@/api/displays';
import type { DisplayDevice } from '@/models/display';
import { detectTVType } from '@/models/display-platforms';
import { store } from '@/store/store';

const ATTEMPT_INTERVAL = 3000;
const GIVE_UP_AFTER = 300_000;

/** A TV app has started once it tells its version, an older player once it holds something to play. */
async function isReady({ id, platform }: DisplayDevice): Promise<boolean> {
  if (detectTVType(platform).isNewTVPlatform) return Boolean((await getDeviceSettings(id))?.Info?.AppVersion);
  return Boolean((await getDeviceCurrentStatus(id))?.current_status?.Playlist?.length);
}

/** What ends the wait for each display. */
const waits = new Map<DisplayDevice['id'], () => void>();

/**
 * Asks until a display that was just paired is ready, and hands it over once. It goes on when the screen closes,
 * and ends with the session, when the same display is paired again, or after five minutes.
 */
export function awaitDisplay(display: DisplayDevice, handOver: (display: DisplayDevice) => void) {
  waits.get(display.id)?.();
  const { id: userId } = store.getState().userData;
  const hasEnded = () => store.getState().userData.id !== userId;
  const attempt = async () => {
    if (hasEnded()) return stop();
    if (!(await isReady(display)) || hasEnded() || waits.get(display.id) !== stop) return;
    stop();
    // The list read at the pairing can still call it off.
    handOver({ ...display, is_online: true });
  };
  const attempts = setInterval(() => void attempt(), ATTEMPT_INTERVAL);
  const end = setTimeout(() => stop(), GIVE_UP_AFTER);
  const stop = () => {
    clearInterval(attempts);
    clearTimeout(end);
    if (waits.get(display.id) === stop) waits.delete(display.id);
  };
  waits.set(display.id, stop);
}
