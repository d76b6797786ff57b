import { getDeviceSettings, saveDeviceSettings } from '@/api/displays';
import { convertServerSettingsObject } from '@/models/convert-server-settings';
import type { TvDeviceSettings } from '@/models/display';
import type { StoredTvSettings } from '@/models/tv-settings';
import { convertPropertiesToString } from '@/models/tv-settings-text';
import { showShortToast } from '@/platform/short-toast';
import { setSettings, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { displaySettingsTurn } from './in-turn';

type DisplayId = NonNullable<CurrentDisplay['id']>;
type Change = (settings: TvDeviceSettings) => TvDeviceSettings;

/** What the service holds for each TV, and the changes that are on their way to it. */
const unsaved = new Map<DisplayId, { saved: TvDeviceSettings; changes: Change[] }>();

/**
 * Changes one section of the steered TV's settings: at once in the app, then at the service, where it meets the
 * newest record. Whether the service took it; if not, the person is told and the old value returns.
 */
export async function saveTvSettings<Section extends Exclude<keyof TvDeviceSettings, 'Appearance'>>(
  section: Section,
  edit: (held: TvDeviceSettings[Section]) => TvDeviceSettings[Section],
): Promise<boolean> {
  const { id, settings } = store.getState().remote.current;
  if (id === undefined || !settings) return false;

  const state = unsaved.get(id) ?? { saved: settings as TvDeviceSettings, changes: [] };
  unsaved.set(id, state);
  const change: Change = (held) => ({ ...held, [section]: edit(held[section]) });
  const show = () =>
    store.dispatch(setSettings(state.changes.reduce((held, next) => next(held), state.saved)));
  state.changes.push(change);
  show();

  const isSaved = await displaySettingsTurn.write(async () => {
    const stored = await getDeviceSettings<StoredTvSettings>(id);
    if (!stored) return false;
    state.saved = convertServerSettingsObject(stored);
    const changed = convertPropertiesToString(change(state.saved)[section]);
    // The app doesn't know every key of the service's record.
    const whole = Array.isArray(changed)
      ? changed
      : { ...(stored[section] as object), ...(changed as object) };
    const record: StoredTvSettings = { ...stored, [section]: whole };
    const isTaken = (await saveDeviceSettings(id, record, true)) !== undefined;
    if (isTaken) state.saved = convertServerSettingsObject(record);
    return isTaken;
  });

  state.changes.splice(state.changes.indexOf(change), 1);
  if (!state.changes.length) unsaved.delete(id);
  show();
  if (!isSaved) showShortToast(translate('alerts').oopsSomethingWrong);
  return isSaved;
}
