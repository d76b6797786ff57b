/** The device that the app runs on. */
export type DeviceType = 'Handset' | 'Tablet' | 'Desktop';

const UNIQUE_ID = 'deviceUniqueId';
const TABLET_MIN_SIDE = 600;

function readDeviceType(): DeviceType {
  if (!window.matchMedia('(pointer: coarse)').matches) return 'Desktop';
  return Math.min(window.screen.width, window.screen.height) < TABLET_MIN_SIDE ? 'Handset' : 'Tablet';
}

export const deviceType: DeviceType = readDeviceType();

/** Constant for this installation. Browsers have no such id, so the first call creates one. */
export async function getUniqueId(): Promise<string> {
  const known = window.localStorage.getItem(UNIQUE_ID);
  if (known) return known;
  // `randomUUID` needs HTTPS, which is missing when a phone opens the page over the local network.
  const bytes = window.crypto.getRandomValues(new Uint8Array(16));
  const id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  window.localStorage.setItem(UNIQUE_ID, id);
  return id;
}

export async function isEmulator(): Promise<boolean> {
  return false;
}

/** The app that installed this one; shown in the developer menu. */
export async function getInstallerPackageName(): Promise<string> {
  return 'browser';
}
