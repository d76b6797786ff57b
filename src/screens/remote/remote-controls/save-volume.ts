/*
 * Saves volume and mute through savePlayerSettings, then brings the edits held in tempSettings in
 * line with what was saved.
 */
import { savePlayerSettings } from '@/actions/save-player-settings';
import type { PlayerDeviceSettings } from '@/models/display';
import { mergeEdits } from '@/models/merge-edits';
import { showShortToast } from '@/platform/short-toast';
import { setTempSettings } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

/**
 * Reads the store anew at each call, so a call after an await sees the state of that moment.
 */
const current = () => store.getState().remote.current;

/** Returns whether the steered older player or group accepted it. */
export async function saveVolume(Volume: number, VolumeMute: boolean): Promise<boolean> {
  // The settings from before the save are the base that mergeEdits compares with.
  const { id, devices, settings: before } = current();
  const withVolume = (held: PlayerDeviceSettings): PlayerDeviceSettings => ({
    ...held,
    Appearance: { ...held.Appearance, Volume, VolumeMute },
  });
  if (!(await savePlayerSettings(withVolume))) return false;
  // If another display was chosen during the save, the id differs and its edits stay untouched.
  const { settings: now, tempSettings: edited } = current();
  // Otherwise, saving the edited settings would restore the old volume.
  if (current().id === id && edited) store.dispatch(setTempSettings(mergeEdits(edited, before, now)));
  if (!devices) showShortToast(translate('screens.remote').toasts.volumeChanged);
  return true;
}
