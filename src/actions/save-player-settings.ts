import { getDeviceSettings, getGroupSettings, saveDeviceSettings, saveGroupSettings } from '@/api/displays';
import type { PlayerDeviceSettings } from '@/models/display';
import { areSettingsWhole } from '@/models/whole-settings';

import { changeSettings } from './change-settings';

/**
 * Changes the settings of the steered older player or group. Unsaved edits (`tempSettings`) are kept. Returns whether
 * the change was saved.
 */
export const savePlayerSettings = (edit: (held: PlayerDeviceSettings) => PlayerDeviceSettings) =>
  changeSettings<PlayerDeviceSettings>(edit, async ({ id, devices }, change) => {
    const [read, save] = devices
      ? [getGroupSettings, saveGroupSettings]
      : [getDeviceSettings<PlayerDeviceSettings>, saveDeviceSettings<PlayerDeviceSettings>];
    const stored = await read(id);
    if (!stored || !areSettingsWhole(stored)) return undefined;
    const record = change(stored);
    return (await save(id, record)) && record;
  });
