import { getDeviceSettings, getGroupSettings, saveDeviceSettings, saveGroupSettings } from '@/api/displays';
import type { PlayerDeviceSettings } from '@/models/display';
import { mergeEdits } from '@/models/merge-edits';
import { readPlayerSettings } from '@/models/read-player-settings';
import { areSettingsWhole } from '@/models/whole-settings';

import { changeSettings } from './change-settings';
import { readBeforeSave } from './read-display-settings';

/**
 * Changes the settings of the steered older player or group. Unsaved edits (`tempSettings`) are kept. Returns whether
 * the change was saved.
 */
export const savePlayerSettings = (edit: (held: PlayerDeviceSettings) => PlayerDeviceSettings) =>
  changeSettings<PlayerDeviceSettings>(edit, async ({ id, devices }, change) => {
    const [read, save] = devices
      ? [getGroupSettings, saveGroupSettings]
      : [getDeviceSettings<PlayerDeviceSettings>, saveDeviceSettings<PlayerDeviceSettings>];
    const stored = await readBeforeSave(id, read);
    const held = readPlayerSettings(stored);
    if (!stored || !held || !areSettingsWhole(stored)) return undefined;
    // Everything else is sent back as stored, including what the app couldn't read.
    const record = mergeEdits(change(held), held, stored);
    return (await save(id, record)) && readPlayerSettings(record);
  });
