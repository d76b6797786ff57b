import * as ScreenOrientation from 'expo-screen-orientation';
import { Platform } from 'react-native';

import { lockAsUsual } from './usual-lock';

const { OrientationLock } = ScreenOrientation;

// Some devices refuse an orientation; they then stay as they are.
const lock = (to: ScreenOrientation.OrientationLock) =>
  void ScreenOrientation.lockAsync(to).catch(() => undefined);

export const lockToPortrait = () => lock(OrientationLock.PORTRAIT_UP);
export const lockToLandscape = () => lock(OrientationLock.LANDSCAPE);

/** As the system lets people turn it. Apple's devices need to be told that they may also stand on their heads. */
export function unlockOrientation() {
  lock(OrientationLock.DEFAULT);
  if (Platform.OS === 'ios') lock(OrientationLock.ALL);
}

export const setDefaultDeviceOrientation = () =>
  lockAsUsual({ lockToPortrait, lockToLandscape, unlockOrientation });
