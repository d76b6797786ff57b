import * as ScreenOrientation from 'expo-screen-orientation';

import { lockAsUsual } from './usual-lock';

const { OrientationLock } = ScreenOrientation;

// Some devices refuse an orientation; they then stay as they are.
const lock = (to: ScreenOrientation.OrientationLock) =>
  void ScreenOrientation.lockAsync(to).catch(() => undefined);

export const lockToPortrait = () => lock(OrientationLock.PORTRAIT_UP);
export const lockToLandscape = () => lock(OrientationLock.LANDSCAPE);
export const unlockOrientation = () => lock(OrientationLock.ALL);

export const setDefaultDeviceOrientation = () =>
  lockAsUsual({ lockToPortrait, lockToLandscape, unlockOrientation });
