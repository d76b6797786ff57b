import { getDevicesAppVesionsURL, readPublishedFile } from '@/api/configuration-files';
import { detectTVType } from '@/models/display-platforms';
import { compareVersionNumbers } from '@/models/version-numbers';
import { selectPlayerSettings } from '@/store/display-settings-selectors';
import { store, type RootState } from '@/store/store';

/** Only Samsung's player can be updated by hand. What the settings report counts only if the record names no platform. */
export function canUpdateByHand(state: RootState): boolean {
  const { platform } = state.remote.current;
  const { Platform } = selectPlayerSettings(state)?.Info ?? {};
  return platform ? detectTVType(platform).isTizen : Boolean(Platform?.includes('Tizen'));
}

/** Whether the app on the steered older player is below the minimum version. False if that can't be determined. */
export async function isPlayerOutdated(): Promise<boolean> {
  const state = store.getState();
  const { platform } = state.remote.current;
  const { AppVersion, Platform = '' } = selectPlayerSettings(state)?.Info ?? {};
  if (!AppVersion) return false;
  const oldest = await readPublishedFile<Record<string, string | undefined>>(getDevicesAppVesionsURL()).catch(
    () => undefined,
  );
  const needed = oldest?.[platform === 'minix' ? 'minix' : Platform];
  return needed !== undefined && compareVersionNumbers(AppVersion, needed) < 0;
}
