import isEqual from 'fast-deep-equal';

import type { PlayerDeviceSettings } from '@/models/display';

type Settings = PlayerDeviceSettings | undefined;

/** Whether saving would change the lock. While one is in force that takes its code, whatever it guards. */
export const isLockEdited = (saved: Settings, edited: Settings) =>
  !isEqual(saved?.PlayerControls?.Lock, edited?.PlayerControls?.Lock);
