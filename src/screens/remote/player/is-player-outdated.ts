import { getDevicesAppVesionsURL, readPublishedFile } from '@/api/configuration-files';
import { compareVersionNumbers } from '@/models/version-numbers';
import { selectPlayerSettings } from '@/store/display-settings-selectors';
import { store } from '@/store/store';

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
