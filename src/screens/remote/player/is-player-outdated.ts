import { getDevicesAppVesionsURL, readPublishedFile } from '@/api/configuration-files';
import type { PlayerDeviceSettings } from '@/models/display';
import { compareVersionNumbers } from '@/models/version-numbers';
import type { CurrentDisplay } from '@/store/remote';

/** Whether the app on an older player is below the minimum version. False if that can't be determined. */
export async function isPlayerOutdated({ platform, settings }: CurrentDisplay): Promise<boolean> {
  const { AppVersion, Platform = '' } = (settings as PlayerDeviceSettings | undefined)?.Info ?? {};
  if (!AppVersion) return false;
  const oldest = await readPublishedFile<Record<string, string | undefined>>(getDevicesAppVesionsURL()).catch(
    () => undefined,
  );
  const needed = oldest?.[platform === 'minix' ? 'minix' : Platform];
  return needed !== undefined && compareVersionNumbers(AppVersion, needed) < 0;
}
