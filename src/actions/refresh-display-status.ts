import { getDeviceCurrentStatus } from '@/api/displays';
import type { DeviceCurrentStatus, DisplayDevice, DisplayGroup } from '@/models/display';
import { setCurrentProps, setDevices, setStatus } from '@/store/remote';
import { store } from '@/store/store';

import { readForCurrent } from './read-for-current';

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

/**
 * Puts what the steered display last reported into the store. Without an answer, or one that the caller can't use, the
 * last report stands.
 */
export async function refreshDisplayStatus(
  isUsable: (status: DeviceCurrentStatus) => boolean = () => true,
): Promise<DeviceCurrentStatus | undefined> {
  // A group reports nothing.
  if (remote().current.devices) return undefined;
  const status = await readForCurrent(getDeviceCurrentStatus, (state) => state.remote.report);
  const { id } = remote().current;
  if (!status || typeof id !== 'number' || !isUsable(status)) return undefined;
  store.dispatch(setStatus(status));
  if (status.is_online !== undefined) notePresence(id, status.is_online);
  return status;
}
