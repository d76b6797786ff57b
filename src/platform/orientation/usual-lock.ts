import { deviceType } from '../device';

interface Locks {
  lockToPortrait: () => void;
  lockToLandscape: () => void;
  unlockOrientation: () => void;
}

export function lockAsUsual({ lockToPortrait, lockToLandscape, unlockOrientation }: Locks) {
  const usual = { Handset: lockToPortrait, Tablet: unlockOrientation, Desktop: lockToLandscape };
  usual[deviceType]();
}

/** Allows every orientation until the returned function is called. A desktop-class device keeps its own. */
export function unlockForNow(locks: Locks): () => void {
  if (deviceType === 'Desktop') return () => undefined;
  locks.unlockOrientation();
  return () => lockAsUsual(locks);
}
