/** Which ways the screen may turn. */
import { lockAsUsual } from './usual-lock';

type LockableOrientation = ScreenOrientation & { lock?: (to: 'portrait' | 'landscape') => Promise<void> };

// Browsers turn a page themselves; only some let a full-screen page choose, and the others refuse.
function lock(to: 'portrait' | 'landscape') {
  const orientation = window.screen.orientation as LockableOrientation | undefined;
  orientation?.lock?.(to).catch(() => undefined);
}

export const lockToPortrait = () => lock('portrait');
export const lockToLandscape = () => lock('landscape');
export const unlockOrientation = () => window.screen.orientation?.unlock?.();

/** A phone stays upright, a tablet turns freely. */
export const setDefaultDeviceOrientation = () =>
  lockAsUsual({ lockToPortrait, lockToLandscape, unlockOrientation });
