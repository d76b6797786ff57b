import { getDeviceCurrentStatus } from '@/api/displays';
import type { DeviceCurrentStatus, DisplayDevice, DisplayGroup } from '@/models/display';
import { detectTVType } from '@/models/display-platforms';
import { untilSeen } from '@/platform/in-sight/until-seen';
import { readEntries } from '@/platform/sent-json';
import { setCurrentProps, setDevices, setStatus, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';

import { shareReads } from '../timing/share-reads';
import { readForCurrent } from './read-for-current';

const remote = () => store.getState().remote;

function withPresence(group: DisplayGroup, id: DisplayDevice['id'], isOnline: boolean): DisplayGroup {
  const isNews = group.devices.some((device) => device.id === id && device.is_online !== isOnline);
  if (!isNews) return group;
  const devices = readEntries(group.devices, (device) =>
    device.id === id ? { ...device, is_online: isOnline } : device,
  );
  return { ...group, devices };
}

/** Updates whether a TV app is online, in the list and in the remote. */
export function notePresence(id: DisplayDevice['id'], isOnline: boolean) {
  const { current, devices } = remote();
  const updated = devices && readEntries(devices, (group) => withPresence(group, id, isOnline));
  if (updated?.some((group, index) => group !== devices?.[index])) store.dispatch(setDevices(updated));
  if (current.id === id && current.is_online !== isOnline) {
    store.dispatch(setCurrentProps({ is_online: isOnline }));
  }
}

const readStatus = shareReads((_id: CurrentDisplay['id']) =>
  readForCurrent(getDeviceCurrentStatus, (state) => state.remote.report),
);

/** An older player that is still starting reports no playlist. */
const hasPlaylist = ({ current_status }: Pick<DeviceCurrentStatus, 'current_status'>) =>
  Boolean(current_status?.Playlist);

/**
 * Loads the steered display's status into the store. Returns undefined and keeps the last one if the request fails or
 * the player is still starting.
 */
export async function refreshDisplayStatus(): Promise<DeviceCurrentStatus | undefined> {
  await untilSeen();
  const { id, devices } = remote().current;
  // Groups have no status.
  if (devices || typeof id !== 'number') return undefined;
  const status = await readStatus(id);
  const { current, report } = remote();
  if (!status || current.id !== id) return undefined;
  const isStarting = !detectTVType(current.platform).isNewTVPlatform && !hasPlaylist(status);
  if (isStarting) {
    // The player is online, so its last contact is updated.
    store.dispatch(setStatus({ ...report, last_accessed: status.last_accessed ?? report.last_accessed }));
    return undefined;
  }
  store.dispatch(setStatus(status));
  if (status.is_online !== undefined) notePresence(id, status.is_online);
  return status;
}
