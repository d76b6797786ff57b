import { AppState, Platform } from 'react-native';
import Director, { AutoRotation, Orientation } from 'react-native-orientation-director';

import { untilSeen } from '../in-sight/until-seen';
import type { HeldOrientation } from './index';
import { lockAsUsual, unlockForNow } from './usual-lock';

export type { HeldOrientation };

export const lockToPortrait = () => Director.lockTo(Orientation.portrait);
export const lockToLandscape = () => Director.lockTo(Orientation.landscape);

/** Allows every orientation that the system settings allow. */
export const unlockOrientation = () => Director.unlock();

const locks = { lockToPortrait, lockToLandscape, unlockOrientation };

export function setDefaultDeviceOrientation() {
  lockAsUsual(locks);
  // If a push message has started this code, Android's screen appears after the first render, and misses the lock.
  if (AppState.currentState === 'background') void untilSeen().then(() => lockAsUsual(locks));
}

export const rotateWithDevice = () => unlockForNow(locks);

const HELD: Partial<Record<Orientation, HeldOrientation>> = {
  [Orientation.portrait]: 'portrait',
  [Orientation.landscapeLeft]: 'landscape',
  [Orientation.landscapeRight]: 'landscape',
  [Orientation.landscape]: 'landscape',
};

// Only Android reports whether auto-rotation is off; with it off, iOS sends no orientation events at all.
const mayTurn = () => Platform.OS !== 'android' || Director.isAutoRotationEnabled() === AutoRotation.enabled;

export function followHeldOrientation(listener: (orientation: HeldOrientation) => void): () => void {
  const subscription = Director.listenForDeviceOrientationChanges(({ orientation }) => {
    const held = HELD[orientation];
    if (held && mayTurn()) listener(held);
  });
  return () => subscription.remove();
}
