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
