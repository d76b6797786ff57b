import type { PlayerDeviceSettings, TvDeviceSettings } from '@/models/display';
import { mergeEdits } from '@/models/merge-edits';
import { showShortToast } from '@/platform/short-toast';
import { setSettings, setTempSettings, type CurrentDisplay } from '@/store/remote';
import { perSession } from '@/store/session';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { displaySettingsTurn } from '../timing/in-turn';

type Settings = PlayerDeviceSettings | TvDeviceSettings;
type DisplayId = NonNullable<CurrentDisplay['id']>;
type Change<S> = (held: S) => S;

/** For each display: the settings as last saved, and the changes not yet saved. */
const unsavedOfSession = perSession(
  () => new Map<DisplayId, { saved: Settings; changes: Change<Settings>[] }>(),
);

/** Adds what others had changed by the time of a save to the edited copy, where it would look like unsaved edits. */
function updateEdited(id: DisplayId, expected: Settings, taken: Settings) {
  const { id: steeredId, tempSettings: edited } = store.getState().remote.current;
  if (steeredId === id && edited) store.dispatch(setTempSettings(mergeEdits(edited, expected, taken)));
}

/**
 * Changes the settings of the steered display or group: at once in the app, then in the service, one change at a
 * time. `save` applies the change to the newest stored record, and returns the saved record or undefined if that
 * failed. A failure shows a toast and restores the old value. Returns whether the change was saved.
 */
export async function changeSettings<S extends Settings>(
  change: Change<S>,
  save: (steered: CurrentDisplay & { id: DisplayId }, change: Change<S>) => Promise<S | undefined>,
): Promise<boolean> {
  const { current } = store.getState().remote;
  const { id, settings } = current;
  if (id === undefined || !settings) return false;

  const unsaved = unsavedOfSession();
  const state = unsaved.get(id) ?? { saved: settings, changes: [] };
  unsaved.set(id, state);
  const show = () =>
    store.dispatch(setSettings(state.changes.reduce((held, next) => next(held), state.saved)));
  const ownChange = change as unknown as Change<Settings>;
  state.changes.push(ownChange);
  show();

  const taken = await displaySettingsTurn(id).write(() => save({ ...current, id }, change));
  if (taken) {
    updateEdited(id, ownChange(state.saved), taken);
    state.saved = taken;
  }
  state.changes.splice(state.changes.indexOf(ownChange), 1);
  if (!state.changes.length) unsaved.delete(id);
  show();
  if (!taken) showShortToast(translate('alerts').oopsSomethingWrong);
  return taken !== undefined;
}
