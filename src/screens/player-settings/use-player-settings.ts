import isEqual from 'fast-deep-equal';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

import { loadPlayerSettings } from '@/actions/displays/load-player-settings';
import { savePlayerSettings } from '@/actions/displays/save-player-settings';
import { useOneRun } from '@/hooks/use-one-run';
import { withAllSections, withoutNewEmptySections } from '@/models/all-sections';
import type { PlayerDeviceSettings } from '@/models/display';
import { mergeEdits } from '@/models/merge-edits';
import { selectPlayerSettings } from '@/store/display-settings-selectors';
import { useAppSelector } from '@/store/hooks';
import { setPrevSettings, setTempSettings } from '@/store/remote';
import { store } from '@/store/store';

const current = () => store.getState().remote.current;
const read = (settings?: PlayerDeviceSettings) => settings && withAllSections(settings);
const getEdited = () => read(selectPlayerSettings(store.getState(), 'tempSettings'));

/** Settings of the steered older player or group: as the service has them, and with unsaved edits. */
export const usePlayerSettings = () => ({
  saved: read(useAppSelector(selectPlayerSettings)),
  edited: read(useAppSelector((state) => selectPlayerSettings(state, 'tempSettings'))),
});

/** Loads the settings if the remote hasn't yet. */
export function usePlayerSettingsLoad() {
  const { saved, edited } = usePlayerSettings();
  const id = useAppSelector(({ remote }) => remote.current.id);
  const isThere = Boolean(saved && edited);
  const [hasFailed, setHasFailed] = useState(false);

  const load = async () => {
    const isRead = await loadPlayerSettings(() => true);
    if (current().id === id) setHasFailed(!isRead);
  };
  const start = useEffectEvent(load);
  useEffect(() => {
    // eslint-disable-next-line react-hooks/set-state-in-effect -- what it sets, it sets after an answer
    if (id !== undefined && !isThere) void start();
  }, [id, isThere]);

  const retry = () => {
    setHasFailed(false);
    void load();
  };
  return { isThere, hasFailed, retry };
}

/** The part of the settings that one screen edits and saves. */
export interface SettingsPart<Value> {
  read: (settings: PlayerDeviceSettings) => Value;
  write: (settings: PlayerDeviceSettings, value: Value) => PlayerDeviceSettings;
  /** Needed if `read` returns values whose changes alone shouldn't show the save bar. */
  isEdited?: (saved: PlayerDeviceSettings, edited: PlayerDeviceSettings) => boolean;
}

/** Changes the edited settings; they are saved with the save bar. */
export function editSettings(edit: (settings: PlayerDeviceSettings) => PlayerDeviceSettings) {
  const edited = getEdited();
  if (edited) store.dispatch(setTempSettings(edit(edited)));
}

/** Text fields report their value on blur, so wait for that. */
async function endTyping() {
  Keyboard.dismiss();
  await new Promise((resolve) => setTimeout(resolve, 50));
}

export function useSaving() {
  const { isRunning: isSaving, run } = useOneRun();
  /**
   * Applies an edit to the latest record and saves it. The edited settings get it at once, or other screens would take
   * the old values for edits. `getEdit` is called after the last text field has reported.
   */
  const save = async (getEdit: () => (held: PlayerDeviceSettings) => PlayerDeviceSettings) => {
    const isSaved = await run(async () => {
      const { id } = current();
      await endTyping();
      // The display may have been deleted elsewhere.
      if (current().id !== id) return false;
      const { settings: before } = current();
      store.dispatch(setPrevSettings(before));
      const edit = getEdit();
      const waiting = getEdited();
      editSettings(edit);
      const sent = getEdited();
      const isTaken = await savePlayerSettings((held) =>
        withoutNewEmptySections(edit(withAllSections(held)), held),
      );
      // Keeps edits made during the save.
      if (!isTaken && current().id === id) editSettings((edited) => mergeEdits(edited, sent, waiting));
      return isTaken;
    });
    return Boolean(isSaved);
  };
  return { isSaving, save };
}

/** Whether a part has unsaved edits, and how to save it. Edits of other parts stay unsaved. */
export function useSettingsPart<Value>({
  read,
  write,
  isEdited = (before, now) => !isEqual(read(before), read(now)),
}: SettingsPart<Value>) {
  const { saved, edited } = usePlayerSettings();
  const { isSaving, save } = useSaving();

  return {
    isChanged: Boolean(saved && edited && isEdited(saved, edited)),
    isSaving,
    save: () =>
      save(() => {
        const value = read(getEdited()!);
        // Writes only what was edited here: others may have changed the same part.
        return (held) => write(held, mergeEdits(value, saved && read(saved), read(held)));
      }),
  };
}
