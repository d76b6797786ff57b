import { deleteGroupsAndDevices } from '@/api/displays';
import { isAccepted } from '@/api/reply';
import type { DisplayDevice } from '@/models/display';
import { isDeviceAvailInList } from '@/models/display-groups';
import { isWhole } from '@/platform/sent-json';
import { showShortToast } from '@/platform/short-toast';
import { closeCoveredRemotes, fromRemote } from '@/routes/place';
import type { RouteName } from '@/routes/route-names';
import { removeFromRecentDevices, setCurrent, setDevices, type CurrentDisplay } from '@/store/remote';
import { perSession } from '@/store/session';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { loadDisplays } from './load-displays';

const leaving = perSession(() => new Set<CurrentDisplay['id']>());

/** Whether this device is unpairing the display right now; then no message about its removal is needed. */
export const isBeingUnpaired = (id: CurrentDisplay['id']) => leaving().has(id);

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

/**
 * Without a confirmation, checks the list: the response may be lost, or another device may have unpaired the display
 * before.
 */
async function isUnpaired(id: DisplayDevice['id']) {
  if (isAccepted(await deleteGroupsAndDevices([], id))) return true;
  const groups = await loadDisplays(() => {});
  return groups !== undefined && isWhole(groups) && !isDeviceAvailInList(groups, id);
}

/**
 * Unpairs a display, and leads from its remote to `next`. The app removes it only after the service has; a failure
 * shows a toast.
 */
export async function unpairDisplay(id: DisplayDevice['id'], next: RouteName) {
  leaving().add(id);
  const isGone = await isUnpaired(id);
  leaving().delete(id);
  if (!isGone) return showShortToast(translate('alerts').oopsSomethingWrong);
  const isSteered = store.getState().remote.current.id === id;
  const way = isSteered ? fromRemote() : undefined;
  forget(id);
  way?.navigate(next);
  if (isSteered) closeCoveredRemotes();
  if (!way) showShortToast(translate('toastMessages').displayUnpaired);
}
