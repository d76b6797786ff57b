import isEqual from 'fast-deep-equal';

import type { PlayerDeviceSettings } from '@/models/display';

type Settings = PlayerDeviceSettings | undefined;

/** Whether saving would change the lock. If one is active, that needs its code, whatever it protects. */
export const isLockEdited = (saved: Settings, edited: Settings) =>
  !isEqual(saved?.PlayerControls?.Lock, edited?.PlayerControls?.Lock);
