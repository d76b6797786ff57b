import { getDeviceCurrentStatus, getDeviceSettings } from '@/api/displays';
import type { DisplayDevice } from '@/models/display';
import { detectTVType } from '@/models/display-platforms';
import { rememberSession } from '@/store/session';

const ATTEMPT_INTERVAL = 3000;
const GIVE_UP_AFTER = 300_000;

/** Ready means: a TV app reports its version, an older player a playlist. */
async function isReady({ id, platform }: DisplayDevice): Promise<boolean> {
  if (detectTVType(platform).isNewTVPlatform) return Boolean((await getDeviceSettings(id))?.Info?.AppVersion);
  return Boolean((await getDeviceCurrentStatus(id))?.current_status?.Playlist?.length);
}

/** The function that stops polling, for each display. */
const waits = new Map<DisplayDevice['id'], () => void>();

/**
 * Polls until a newly paired display is ready, then calls `handOver` once. Continues after the screen has closed.
 * Stops after five minutes, when the user signs out, or when the same display is paired again.
 */
export function awaitDisplay(display: DisplayDevice, handOver: (display: DisplayDevice) => void) {
  waits.get(display.id)?.();
  const isInSession = rememberSession();
  const attempt = async () => {
    if (!isInSession()) return stop();
    if (!(await isReady(display)) || !isInSession() || waits.get(display.id) !== stop) return;
    stop();
    // The record from the pairing can still say offline.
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
