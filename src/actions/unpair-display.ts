import { deleteGroupsAndDevices } from '@/api/displays';
import { isAccepted } from '@/api/reply';
import type { DisplayDevice } from '@/models/display';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { closeRemotes, isRemoteInFront } from '@/routes/place';
import type { RouteName } from '@/routes/route-names';
import { removeFromRecentDevices, setCurrent, setDevices, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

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

/**
 * Takes a display out of the person's hands, and leads from its remote to `next`. Until the service has done it nothing
 * is forgotten; a refusal is told.
 */
export async function unpairDisplay(id: DisplayDevice['id'], next: RouteName) {
  leaving.add(id);
  const isUnpaired = isAccepted(await deleteGroupsAndDevices([], id));
  if (!isUnpaired) {
    leaving.delete(id);
    return showShortToast(translate('alerts').oopsSomethingWrong);
  }
  const isSteered = store.getState().remote.current.id === id;
  const isShown = isSteered && isRemoteInFront();
  forget(id);
  leaving.delete(id);
  if (isShown) return NavigationService.navigate(next);
  // It must not wait below other pages either.
  if (isSteered) closeRemotes();
  showShortToast(translate('toastMessages').displayUnpaired);
}
