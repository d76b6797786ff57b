/** Locks the screen's orientation, and reports how the device is held. */
import { deviceType } from '../device';

import { lockAsUsual, unlockForNow } from './usual-lock';

type LockableOrientation = ScreenOrientation & { lock?: (to: 'portrait' | 'landscape') => Promise<void> };

// Only some browsers allow a lock, and only for full-screen pages; others reject.
function lock(to: 'portrait' | 'landscape') {
  const orientation = window.screen.orientation as LockableOrientation | undefined;
  orientation?.lock?.(to).catch(() => undefined);
}

export const lockToPortrait = () => lock('portrait');
const lockToLandscape = () => lock('landscape');
export const unlockOrientation = () => window.screen.orientation?.unlock?.();

const locks = { lockToPortrait, lockToLandscape, unlockOrientation };

/** Locks phones to portrait; tablets rotate freely. */
export const setDefaultDeviceOrientation = () => lockAsUsual(locks);

/** For screens that rotate with the device; call the returned function when they close. */
export const rotateWithDevice = () => unlockForNow(locks);

export type HeldOrientation = 'portrait' | 'landscape';

/**
 * Reports each rotation of the device, also while the screen is locked to portrait. Not reported: upside down,
 * rotations while auto-rotation is off, and resized windows on a computer.
 */
export function followHeldOrientation(listener: (orientation: HeldOrientation) => void): () => void {
  const orientation = window.screen.orientation as ScreenOrientation | undefined;
  if (deviceType === 'Desktop' || !orientation) return () => undefined;
  const tell = () => {
    if (orientation.type !== 'portrait-secondary')
      listener(orientation.type.startsWith('landscape') ? 'landscape' : 'portrait');
  };
  orientation.addEventListener('change', tell);
  return () => orientation.removeEventListener('change', tell);
}
