/*
 * Merges the given fields over the Appearance that the updater receives. The filter tests for
 * undefined alone, so false and 0 are kept as values.
 */
import type { PlayerDeviceSettings } from '@/models/display';

import { editSettings } from '../use-player-settings';

/** Removes fields set to undefined. */
export const editAppearance = (fields: Partial<PlayerDeviceSettings['Appearance']>) =>
  editSettings((settings) => {
    const changed = Object.entries({ ...settings.Appearance, ...fields });
    return {
      ...settings,
      Appearance: Object.fromEntries(changed.filter(([, value]) => value !== undefined)),
    };
  });
