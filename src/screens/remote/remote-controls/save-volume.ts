import { savePlayerSettings } from '@/actions/save-player-settings';
import type { PlayerDeviceSettings } from '@/models/display';
import { showShortToast } from '@/platform/short-toast';
import { setTempSettings } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

const current = () => store.getState().remote.current;

/** Whether the steered older player or group took it. */
export async function saveVolume(Volume: number, VolumeMute: boolean): Promise<boolean> {
  const { id, devices } = current();
  const withVolume = (held: PlayerDeviceSettings): PlayerDeviceSettings => ({
    ...held,
    Appearance: { ...held.Appearance, Volume, VolumeMute },
  });
  if (!(await savePlayerSettings(withVolume))) return false;
  const { tempSettings } = current();
  if (current().id === id && tempSettings) {
    // Settings that are being edited would bring the old volume back.
    store.dispatch(setTempSettings(withVolume(tempSettings as PlayerDeviceSettings)));
  }
  if (!devices) showShortToast(translate('screens.remote').toasts.volumeChanged);
  return true;
}
