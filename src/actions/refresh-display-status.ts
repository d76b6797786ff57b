import { getDeviceCurrentStatus } from '@/api/displays';
import type { DeviceCurrentStatus, DisplayDevice, DisplayGroup } from '@/models/display';
import { detectTVType } from '@/models/display-platforms';
import { setCurrentProps, setDevices, setStatus, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';

import { readForCurrent } from './read-for-current';
import { shareReads } from './share-reads';
import { untilSeen } from './until-seen';

const remote = () => store.getState().remote;

function withPresence(group: DisplayGroup, id: DisplayDevice['id'], isOnline: boolean): DisplayGroup {
  const isNews = group.devices.some((device) => device.id === id && device.is_online !== isOnline);
  if (!isNews) return group;
  const devices = group.devices.map((device) =>
    device.id === id ? { ...device, is_online: isOnline } : device,
  );
  return { ...group, devices };
}

/** A TV app has gone on or off: the list shows it, and so does the remote. */
export function notePresence(id: DisplayDevice['id'], isOnline: boolean) {
  const { current, devices } = remote();
  const updated = devices?.map((group) => withPresence(group, id, isOnline));
  if (updated?.some((group, index) => group !== devices?.[index])) store.dispatch(setDevices(updated));
  if (current.id === id && current.is_online !== isOnline) {
    store.dispatch(setCurrentProps({ is_online: isOnline }));
  }
}

const readStatus = shareReads((_id: CurrentDisplay['id']) =>
  readForCurrent(getDeviceCurrentStatus, (state) => state.remote.report),
);

/** An older player that is still starting reports without its list. */
export const hasPlaylist = ({ current_status }: Pick<DeviceCurrentStatus, 'current_status'>) =>
  Boolean(current_status?.Playlist);

/**
 * Puts what the steered display last reported into the store. Without an answer, or from a player that can't yet say
 * what it plays, the last report stands: then nothing is given.
 */
export async function refreshDisplayStatus(): Promise<DeviceCurrentStatus | undefined> {
  await untilSeen();
  const { id, devices } = remote().current;
  // A group reports nothing.
  if (devices || typeof id !== 'number') return undefined;
  const status = await readStatus(id);
  const { current, report } = remote();
  if (!status || current.id !== id) return undefined;
  const isStarting = !detectTVType(current.platform).isNewTVPlatform && !hasPlaylist(status);
  if (isStarting) {
    // It is in touch all the same.
    store.dispatch(setStatus({ ...report, last_accessed: status.last_accessed ?? report.last_accessed }));
    return undefined;
  }
  store.dispatch(setStatus(status));
  if (status.is_online !== undefined) notePresence(id, status.is_online);
  return status;
}
