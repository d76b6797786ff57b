import { getDeviceSettings, getGroupSettings } from '@/api/displays';
import { convertServerSettingsObject } from '@/models/convert-server-settings';
import type { PlayerDeviceSettings } from '@/models/display';
import { detectTVType } from '@/models/display-platforms';
import type { StoredTvSettings } from '@/models/tv-settings';
import type { CurrentDisplay } from '@/store/remote';

import { displaySettingsTurn } from './in-turn';

type Display = Pick<CurrentDisplay, 'id' | 'platform' | 'devices'>;
type Settings = CurrentDisplay['settings'];

const reads = new Map<Display['id'], Promise<Settings>>();

async function read({ id, platform, devices }: Display): Promise<Settings> {
  if (id === undefined) return undefined;
  if (devices) return getGroupSettings(id);
  if (!detectTVType(platform).isNewTVPlatform) return getDeviceSettings<PlayerDeviceSettings>(id);
  const stored = await getDeviceSettings<StoredTvSettings>(id);
  return stored && convertServerSettingsObject(stored);
}

/**
 * The settings of a display or a group in the form of its family; nothing when they can't be read. Callers share
 * a running call.
 */
export function readDisplaySettings(display: Display): Promise<Settings> {
  const running = reads.get(display.id);
  if (running) return running;
  const started = displaySettingsTurn.read(() => read(display)).finally(() => reads.delete(display.id));
  reads.set(display.id, started);
  return started;
}
