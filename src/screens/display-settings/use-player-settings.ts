import isEqual from 'fast-deep-equal';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

import { readDisplaySettings } from '@/actions/read-display-settings';
import { savePlayerSettings } from '@/actions/save-player-settings';
import { useOneRun } from '@/hooks/use-one-run';
import { withAllSections, withoutNewEmptySections } from '@/models/all-sections';
import type { PlayerDeviceSettings } from '@/models/display';
import { mergeEdits } from '@/models/merge-edits';
import { useAppSelector } from '@/store/hooks';
import { setPrevSettings, setSettings, setTempSettings, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';

const current = () => store.getState().remote.current;
const read = (settings: CurrentDisplay['settings']) =>
  settings && withAllSections(settings as PlayerDeviceSettings);
const getEdited = () => read(current().tempSettings);

/** The settings of the steered older player or group: as the service holds them, and as they are being edited. */
export const usePlayerSettings = () => ({
  saved: read(useAppSelector(({ remote }) => remote.current.settings)),
  edited: read(useAppSelector(({ remote }) => remote.current.tempSettings)),
});

/** Reads the settings where the remote has not done so. */
export function usePlayerSettingsLoad() {
  const { saved, edited } = usePlayerSettings();
  const id = useAppSelector(({ remote }) => remote.current.id);
  const isThere = Boolean(saved && edited);
  const [hasFailed, setHasFailed] = useState(false);

  const load = async () => {
    const settings = await readDisplaySettings(current());
    if (current().id !== id) return;
    setHasFailed(!settings);
    store.dispatch(setSettings(settings));
    if (settings && !getEdited()) store.dispatch(setTempSettings(settings));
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

/** What one screen sets, and nothing else. */
export interface SettingsPart<Value> {
  read: (settings: PlayerDeviceSettings) => Value;
  write: (settings: PlayerDeviceSettings, value: Value) => PlayerDeviceSettings;
  /** Where not all that is saved brings up the save bar. */
  isEdited?: (saved: PlayerDeviceSettings, edited: PlayerDeviceSettings) => boolean;
}

/** Changes what is being edited; it waits for its save bar. */
export function editSettings(edit: (settings: PlayerDeviceSettings) => PlayerDeviceSettings) {
  const edited = getEdited();
  if (edited) store.dispatch(setTempSettings(edit(edited)));
}

/** A field that is being typed in reports when it is left. */
async function endTyping() {
  Keyboard.dismiss();
  await new Promise((resolve) => setTimeout(resolve, 50));
}

export function useSaving() {
  const { isRunning: isSaving, run } = useOneRun();
  /**
   * Puts an edit into the newest record, and at once into what is being edited: other screens must not take the old
   * values for edits. `getEdit` is asked once the last field has reported.
   */
  const save = async (getEdit: () => (held: PlayerDeviceSettings) => PlayerDeviceSettings) => {
    const isSaved = await run(async () => {
      await endTyping();
      const { id, settings: before } = current();
      store.dispatch(setPrevSettings(before));
      const edit = getEdit();
      const waiting = getEdited();
      editSettings(edit);
      const sent = getEdited();
      const isTaken = await savePlayerSettings((held) =>
        withoutNewEmptySections(edit(withAllSections(held)), held),
      );
      const { id: steeredId, settings: now } = current();
      if (steeredId !== id) return isTaken;
      // The newest record may bring what was changed elsewhere: that is no edit.
      const rest = isTaken ? mergeEdits(sent, before, now) : waiting;
      // What people have changed since the press stays.
      editSettings((edited) => mergeEdits(edited, sent, rest));
      return isTaken;
    });
    return Boolean(isSaved);
  };
  return { isSaving, save };
}

/** Whether a part waits unsaved, and the way to save it. Edits elsewhere go on waiting. */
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
        // Of a part that others have changed, too, only what was edited here.
        return (held) => write(held, mergeEdits(value, saved && read(saved), read(held)));
      }),
  };
}
