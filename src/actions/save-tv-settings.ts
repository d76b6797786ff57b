/*
 * Saves one section of a TV's settings: it reads the stored record, applies the edit to its
 * converted form, and writes the whole record back with only that section replaced.
 */
import { getDeviceSettings, saveDeviceSettings } from '@/api/displays';
import { convertServerSettingsObject } from '@/models/convert-server-settings';
import type { TvDeviceSettings } from '@/models/display';
import type { StoredTvSettings } from '@/models/tv-settings';
import { convertPropertiesToString } from '@/models/tv-settings-text';

import { changeSettings } from './change-settings';

/** Changes one section of the steered TV's settings; whether the service took it. */
export const saveTvSettings = <Section extends Exclude<keyof TvDeviceSettings, 'Appearance'>>(
  section: Section,
  edit: (held: TvDeviceSettings[Section]) => TvDeviceSettings[Section],
): Promise<boolean> =>
  changeSettings<TvDeviceSettings>(
    (held) => ({ ...held, [section]: edit(held[section]) }),
    async ({ id }, change) => {
      const stored = await getDeviceSettings<StoredTvSettings>(id);
      if (!stored) return undefined;
      // The change is applied to the settings just read from the service, and only the chosen
      // section of its result is used.
      const changed = convertPropertiesToString(change(convertServerSettingsObject(stored))[section]);
      // The app doesn't know every key of the service's record.
      const whole = Array.isArray(changed)
        ? changed
        : { ...(stored[section] as object), ...(changed as object) };
      const record: StoredTvSettings = { ...stored, [section]: whole };
      // Any answer but undefined counts as taken; undefined makes the callback return undefined,
      // just as a missing record does.
      const isTaken = (await saveDeviceSettings(id, record, true)) !== undefined;
      return isTaken ? convertServerSettingsObject(record) : undefined;
    },
  );
