/** Which ways the screen may turn, and how the device is held. */
import { deviceType } from '../device';

import { lockAsUsual } from './usual-lock';

type LockableOrientation = ScreenOrientation & { lock?: (to: 'portrait' | 'landscape') => Promise<void> };

// Browsers turn a page themselves; only some let a full-screen page choose, and the others refuse.
function lock(to: 'portrait' | 'landscape') {
  const orientation = window.screen.orientation as LockableOrientation | undefined;
  orientation?.lock?.(to).catch(() => undefined);
}

export const lockToPortrait = () => lock('portrait');
const lockToLandscape = () => lock('landscape');
export const unlockOrientation = () => window.screen.orientation?.unlock?.();

/** A phone stays upright, a tablet turns freely. */
export const setDefaultDeviceOrientation = () =>
  lockAsUsual({ lockToPortrait, lockToLandscape, unlockOrientation });

export type HeldOrientation = 'portrait' | 'landscape';

/**
 * Tells each turn of the device itself, also while the screen is locked upright; not one onto its head, and none
 * while the person has switched turning off. A computer is never turned, however wide its window.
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
