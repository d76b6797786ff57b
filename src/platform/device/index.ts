/** The device that the app runs on. */
export type DeviceType = 'Handset' | 'Tablet' | 'Desktop';

const UNIQUE_ID = 'deviceUniqueId';
const TABLET_MIN_SIDE = 600;

function readDeviceType(): DeviceType {
  if (!window.matchMedia('(pointer: coarse)').matches) return 'Desktop';
  return Math.min(window.screen.width, window.screen.height) < TABLET_MIN_SIDE ? 'Handset' : 'Tablet';
}

export const deviceType: DeviceType = readDeviceType();

/** Stays the same for this installation. A browser has none, so one is made at the first call. */
export async function getUniqueId(): Promise<string> {
  const known = window.localStorage.getItem(UNIQUE_ID);
  if (known) return known;
  // `randomUUID` exists only on secure pages, and a phone on the local network opens a plain one.
  const bytes = window.crypto.getRandomValues(new Uint8Array(16));
  const id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  window.localStorage.setItem(UNIQUE_ID, id);
  return id;
}

export async function isEmulator(): Promise<boolean> {
  return false;
}

/** The app that installed this one, as testers see it in the developer menu. */
export async function getInstallerPackageName(): Promise<string> {
  return 'browser';
}
