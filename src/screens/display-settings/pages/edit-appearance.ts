/*
 * Merges fields into the appearance being edited, leaving the other settings untouched.
 */
import type { PlayerDeviceSettings } from '@/models/display';

import { editSettings } from '../use-player-settings';

/** A field without a value is taken away. */
export const editAppearance = (fields: Partial<PlayerDeviceSettings['Appearance']>) =>
  editSettings((settings) => {
    // An undefined field overrides the held one here and is then filtered out; null, false and 0
    // stay.
    const changed = Object.entries({ ...settings.Appearance, ...fields });
    return {
      ...settings,
      Appearance: Object.fromEntries(changed.filter(([, value]) => value !== undefined)),
    };
  });
