/*
 * Saves the volume and mute of what is steered, and keeps the edited settings in the store in
 * step: they get the new values before the request, and give them up again if it is refused.
 */
import { savePlayerSettings } from '@/actions/displays/save-player-settings';
import type { PlayerDeviceSettings } from '@/models/display';
import { mergeEdits } from '@/models/merge-edits';
import { showShortToast } from '@/platform/short-toast';
import { selectPlayerSettings } from '@/store/display-settings-selectors';
import { setTempSettings } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

const current = () => store.getState().remote.current;

/** Returns whether the steered older player or group accepted it. */
export async function saveVolume(Volume: number, VolumeMute: boolean): Promise<boolean> {
  // Read before the wait, because something else may be steered by the time the save ends.
  const { id, devices } = current();
  const withVolume = (held: PlayerDeviceSettings): PlayerDeviceSettings => ({
    ...held,
    Appearance: { ...held.Appearance, Volume, VolumeMute },
  });
  // Otherwise, saving the edited settings would restore the old volume.
  const edited = selectPlayerSettings(store.getState(), 'tempSettings');
  if (edited) store.dispatch(setTempSettings(withVolume(edited)));
  if (!(await savePlayerSettings(withVolume))) {
    // The settings are read again, as they may have changed during the wait. If another display is
    // steered by now, its edits are left alone.
    const now = selectPlayerSettings(store.getState());
    const { id: steeredId, tempSettings } = current();
    if (now && steeredId === id)
      store.dispatch(setTempSettings(mergeEdits(tempSettings, withVolume(now), now)));
    return false;
  }
  if (!devices) showShortToast(translate('screens.remote').toasts.volumeChanged);
  return true;
}
