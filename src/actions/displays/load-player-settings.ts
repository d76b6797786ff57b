import { mergeEdits } from '@/models/merge-edits';
import { setSettings, setTempSettings } from '@/store/remote';
import { store } from '@/store/store';

import { readDisplaySettings } from './read-display-settings';
import { readForCurrent } from './read-for-current';

const current = () => store.getState().remote.current;

/**
 * Loads the settings of the steered older player or group, and keeps unsaved edits. `areOpen` tells whether the
 * settings screens are open; it is called after the response, as they may have opened meanwhile. Returns whether the
 * request succeeded.
 */
export async function loadPlayerSettings(areOpen: () => boolean): Promise<boolean> {
  const settings = await readForCurrent(
    () => readDisplaySettings(current()),
    ({ remote }) => remote.current.settings,
  );
  if (!settings) return false;
  const { settings: before, tempSettings: edited } = current();
  store.dispatch(setSettings(settings));
  store.dispatch(setTempSettings(areOpen() && edited ? mergeEdits(edited, before, settings) : settings));
  return true;
}
