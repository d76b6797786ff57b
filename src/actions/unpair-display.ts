import { deleteGroupsAndDevices } from '@/api/displays';
import { isAccepted } from '@/api/reply';
import type { DisplayDevice } from '@/models/display';
import { removeFromRecentDevices, setCurrent, setDevices, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';

const leaving = new Set<CurrentDisplay['id']>();

/** The person lets go of it here and now: that it has gone is no news to them. */
export const isBeingUnpaired = (id: CurrentDisplay['id']) => leaving.has(id);

function forget(id: DisplayDevice['id']) {
  const { current, devices } = store.getState().remote;
  if (current.id === id) store.dispatch(setCurrent({}));
  store.dispatch(removeFromRecentDevices(id));
  const others = devices?.map((group) => ({
    ...group,
    devices: group.devices.filter((device) => device.id !== id),
  }));
  if (others) store.dispatch(setDevices(others));
}

/** Takes a display out of the person's hands; whether the service did it. Until it has, nothing is forgotten. */
export async function unpairDisplay(id: DisplayDevice['id']): Promise<boolean> {
  leaving.add(id);
  const isUnpaired = isAccepted(await deleteGroupsAndDevices([], id));
  if (isUnpaired) forget(id);
  leaving.delete(id);
  return isUnpaired;
}
