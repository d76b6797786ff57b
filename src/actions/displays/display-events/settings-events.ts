/*
 * Brings settings and content that were changed elsewhere into the store without losing unsaved
 * edits. Each handler reads the newest data from the service, then compares it with the store as
 * it is after the request. For older players, a conflict on a settings page becomes a question
 * whose update waits for the answer; otherwise the data is merged at once, and an open question is
 * renewed so that it cannot apply older data. TV apps take over new settings without asking.
 */
import isEqual from 'fast-deep-equal';

import { readDisplaySettings } from '@/actions/displays/read-display-settings';
import { readForCurrent } from '@/actions/displays/read-for-current';
import { refreshDisplayStatus } from '@/actions/displays/refresh-display-status';
import { readDisplayContent, showContent } from '@/actions/displays/display-content';
import { getFullDeviceContent } from '@/api/displays';
import type { DisplayDevice, PlayerDeviceSettings } from '@/models/display';
import { isContentChanged } from '@/models/display-content';
import { findGroupOf, getAllConnectedDevices } from '@/models/display-groups';
import { mergeEdits } from '@/models/merge-edits';
import { hasEdits } from '@/models/settings-edits';
import { selectPlayerSettings } from '@/store/display-settings-selectors';
import {
  setCurrentProps,
  setDeviceContent,
  setDeviceName,
  setSettings,
  setTempDeviceContent,
  setTempSettings,
} from '@/store/remote';
import { store } from '@/store/store';

import { askToUpdate, isEditing, renewUpdate } from './questions';

const SETTINGS_QUESTION = {
  message:
    'Please note: The settings for this display were recently changed. This might be another device controlling this display or a server scheduling. We recommend that you update and view the new settings.',
  update: 'Update New Settings',
  keep: 'Keep Old Settings',
};
const CONTENT_QUESTION = {
  message:
    'We have found that your local content settings are no longer up to date. Do you want to update them or keep the old ones?',
  update: 'Update',
  keep: 'Keep old',
};

const remote = () => store.getState().remote;

const readSettings = () =>
  readForCurrent(
    () => readDisplaySettings(remote().current, true),
    (state) => state.remote.current.settings,
  );

/**
 * The name is held in the list and in the steered display, so both are compared separately. An
 * equal name causes no dispatch.
 */
function rename(id: DisplayDevice['id'], name: string | undefined) {
  const { current, devices } = remote();
  const listed = getAllConnectedDevices(devices).find((display) => display.id === id);
  if (!name) return;
  if (listed?.name && listed.name !== name) store.dispatch(setDeviceName(id, name));
  if (current.id === id && current.name !== name) store.dispatch(setCurrentProps({ name }));
}

/** Also handles other displays while a TV app is steered: their names may have changed. */
export async function followTvSettings(id: DisplayDevice['id']) {
  if (remote().current.id !== id) {
    const display = getAllConnectedDevices(remote().devices).find((listed) => listed.id === id);
    const settings = display && (await readDisplaySettings(display, true));
    return rename(id, settings?.Info.name);
  }
  const settings = await readSettings();
  if (!settings) return;
  // An equal reply keeps the held object. The rename below still runs, as the name in the list can
  // differ even then.
  if (!isEqual(settings, remote().current.settings)) store.dispatch(setSettings(settings));
  rename(id, settings.Info.name);
}

/**
 * Also called after the app's own saves. Unsaved edits are kept, unless the user accepts the change made elsewhere.
 */
export async function followPlayerSettings() {
  const { id } = remote().current;
  const settings = (await readSettings()) as PlayerDeviceSettings | undefined;
  // The check for a number leaves out groups, whose ids are strings, and the case that nothing is
  // steered.
  if (!settings || typeof id !== 'number') return;
  // Read after the request, so a save made in the meantime is part of the comparison.
  const held = selectPlayerSettings(store.getState());
  const takeOver = (edited: PlayerDeviceSettings) => {
    store.dispatch(setTempSettings(edited));
    store.dispatch(setSettings(settings));
    rename(id, settings.Info.name);
  };
  const update = () => takeOver(settings);
  if (hasEdits(held, settings) && isEditing()) return askToUpdate(SETTINGS_QUESTION, update);
  renewUpdate(SETTINGS_QUESTION, update);
  const edited = selectPlayerSettings(store.getState(), 'tempSettings');
  // Edits are merged relative to the settings held before. Without edits or held settings there is
  // nothing to merge, and the new settings are taken whole.
  takeOver(edited && held ? mergeEdits(edited, held, settings) : settings);
}

export async function followPlayerContent() {
  const status = await refreshDisplayStatus();
  // Taken after the refresh, since the steered display or the list may have changed while it ran.
  const { current, devices } = remote();
  // Displays in a group show the group's content.
  if (!status || findGroupOf(devices, current.id as number)) return;
  const content = await readDisplayContent(getFullDeviceContent);
  if (!content) return;
  const { deviceContent: saved, tempDeviceContent: edited } = remote();
  const isOther = (held: typeof edited) => Boolean(held && isContentChanged(held, content, false));
  const update = () => {
    store.dispatch(setTempDeviceContent(content));
    store.dispatch(setDeviceContent(content));
  };
  // Asks if the content differs from both copies. With [1, 2] saved and [3] edited, a reply of [3]
  // needs no question: the user has already chosen the same.
  if (isOther(saved) && isOther(edited) && isEditing()) return askToUpdate(CONTENT_QUESTION, update);
  renewUpdate(CONTENT_QUESTION, update);
  showContent(content);
}
