import { getDeviceSettings, getGroupSettings } from '@/api/displays';
import { convertServerSettingsObject } from '@/models/convert-server-settings';
import { detectTVType } from '@/models/display-platforms';
import { readPlayerSettings } from '@/models/read-player-settings';
import type { StoredTvSettings } from '@/models/tv-settings';
import type { CurrentDisplay } from '@/store/remote';
import { perSession } from '@/store/session';

import { displaySettingsTurn } from './in-turn';

type Display = Pick<CurrentDisplay, 'id' | 'platform' | 'devices'>;
type DisplayId = NonNullable<Display['id']>;
type Settings = CurrentDisplay['settings'];

const readsOfSession = perSession(() => new Map<DisplayId, Promise<Settings>>());

async function read({ id, platform, devices }: Display & { id: DisplayId }): Promise<Settings> {
  if (devices) return readPlayerSettings(await getGroupSettings(id));
  if (!detectTVType(platform).isNewTVPlatform) return readPlayerSettings(await getDeviceSettings(id));
  const stored = await getDeviceSettings<StoredTvSettings>(id);
  return stored && convertServerSettingsObject(stored);
}

/**
 * Reads the settings of a display or a group, in the format of its type; undefined if the request fails. Concurrent
 * calls share one request.
 */
export async function readDisplaySettings({ id, ...display }: Display): Promise<Settings> {
  if (id === undefined) return undefined;
  const reads = readsOfSession();
  const running = reads.get(id);
  if (running) return running;
  const started = displaySettingsTurn(id)
    .read(() => read({ id, ...display }))
    .finally(() => reads.delete(id));
  reads.set(id, started);
  return started;
}
