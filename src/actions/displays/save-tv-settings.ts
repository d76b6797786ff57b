import { getDeviceSettings, saveDeviceSettings } from '@/api/displays';
import { convertServerSettingsObject } from '@/models/convert-server-settings';
import type { TvDeviceSettings } from '@/models/display';
import type { StoredTvSettings } from '@/models/tv-settings';
import { mergeEdits } from '@/models/merge-edits';
import { convertPropertiesToString } from '@/models/tv-settings-text';
import { areSettingsWhole } from '@/models/whole-settings';

import { changeSettings } from './change-settings';
import { readBeforeSave } from './read-display-settings';

/** Changes one section of the steered TV's settings. Returns whether the change was saved. */
export const saveTvSettings = <Section extends Exclude<keyof TvDeviceSettings, 'Appearance'>>(
  section: Section,
  edit: (held: TvDeviceSettings[Section]) => TvDeviceSettings[Section],
): Promise<boolean> =>
  changeSettings<TvDeviceSettings>(
    (held) => ({ ...held, [section]: edit(held[section]) }),
    async ({ id }, change) => {
      const stored = await readBeforeSave(id, getDeviceSettings<StoredTvSettings>);
      if (!stored || !areSettingsWhole(stored)) return undefined;
      const held = convertServerSettingsObject(stored);
      const [before, changed] = [held, change(held)].map((settings) =>
        convertPropertiesToString(settings[section]),
      );
      // Everything else is sent back as stored, including fields that the app doesn't know or couldn't read.
      const record = { ...stored, [section]: mergeEdits(changed, before, stored[section] ?? {}) };
      const isTaken = (await saveDeviceSettings(id, record, true)) !== undefined;
      return isTaken ? convertServerSettingsObject(record) : undefined;
    },
  );
