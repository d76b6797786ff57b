import { getDeviceSettings, getGroupSettings } from '@/api/displays';
import { convertServerSettingsObject } from '@/models/convert-server-settings';
import { detectTVType } from '@/models/display-platforms';
import { readPlayerSettings } from '@/models/read-player-settings';
import type { StoredTvSettings } from '@/models/tv-settings';
import type { CurrentDisplay } from '@/store/remote';
import { perSession } from '@/store/session';

import { displaySettingsTurn } from '../timing/in-turn';
import { shareReads } from '../timing/share-reads';

type Display = Pick<CurrentDisplay, 'id' | 'platform' | 'devices'>;
type DisplayId = NonNullable<Display['id']>;
type Settings = CurrentDisplay['settings'];

async function read({ id, platform, devices }: Display & { id: DisplayId }): Promise<Settings> {
  const stored = await (devices ? getGroupSettings(id) : getDeviceSettings(id));
  // A display without settings has no lock: it can be controlled.
  const settings = stored === null ? { Info: { id } } : stored;
  if (devices || !detectTVType(platform).isNewTVPlatform) return readPlayerSettings(settings);
  return settings && convertServerSettingsObject(settings as StoredTvSettings);
}

const readShared = shareReads((id: DisplayId, display: Display) =>
  displaySettingsTurn(id).read(() => read({ ...display, id })),
);

/** How many changes of each display's settings were reported. */
const changesOfSession = perSession(() => new Map<DisplayId, number>());

/**
 * Reads the settings of a display or a group, in the format of its type; undefined if the request fails. Concurrent
 * calls share one request, unless `isChanged`: a running one may have missed a change that was just reported.
 */
export async function readDisplaySettings(display: Display, isChanged = false): Promise<Settings> {
  const { id } = display;
  if (id === undefined) return undefined;
  if (!isChanged) return readShared.join(id, display);
  const changes = changesOfSession();
  changes.set(id, (changes.get(id) ?? 0) + 1);
  return readShared(id, display);
}

/**
 * Reads the stored record for a save, which sends all of it back: once more if a change was reported meanwhile, or
 * the save would undo it.
 */
export async function readBeforeSave<Id extends DisplayId, Stored>(
  id: Id,
  load: (id: Id) => Promise<Stored>,
): Promise<Stored> {
  const changes = changesOfSession();
  const before = changes.get(id);
  const stored = await load(id);
  return changes.get(id) === before ? stored : load(id);
}
