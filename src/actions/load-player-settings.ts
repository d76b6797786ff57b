import { mergeEdits } from '@/models/merge-edits';
import { setSettings, setTempSettings } from '@/store/remote';
import { store } from '@/store/store';

import { readDisplaySettings } from './read-display-settings';
import { readForCurrent } from './read-for-current';

const current = () => store.getState().remote.current;

/**
 * Reads the settings of the steered older player or group; whether that worked. What people are editing of them stays:
 * `areOpen` is asked once the answer is there, since they may have opened their screens meanwhile.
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
