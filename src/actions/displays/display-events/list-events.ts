import { loadDisplays } from '@/actions/displays/load-displays';
import { isBeingUnpaired } from '@/actions/displays/unpair-display';
import type { DisplayDevice } from '@/models/display';
import { findGroupOf, getAllConnectedDevices } from '@/models/display-groups';
import { detectTVType } from '@/models/display-platforms';
import { systemAlert } from '@/platform/system-alert';
import { closeCoveredRemotes, fromRemote } from '@/routes/place';
import { removeFromRecentDevices, setCurrent, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';

const remote = () => store.getState().remote;

/** The steered display or group was deleted: closes its remote. People on other pages stay there. */
export function leaveDeleted() {
  if (isBeingUnpaired(remote().current.id)) return;
  const kind = remote().current.devices ? 'group' : 'device';
  const way = fromRemote();
  // Must come first: otherwise settings pages warn of unsaved edits when they close.
  store.dispatch(setCurrent({}));
  way?.navigate('MyDisplays');
  closeCoveredRemotes();
  systemAlert(`Current ${kind} has been deleted`);
}

/** If an older player was replaced by the TV app, it keeps its id but needs the other remote. */
function followNewPlatform() {
  const { current, devices } = remote();
  const now = getAllConnectedDevices(devices).find(({ id }) => id === current.id);
  const isTvApp = ({ platform }: Pick<CurrentDisplay, 'platform'>) => detectTVType(platform).isNewTVPlatform;
  if (!now || isTvApp(current) || !isTvApp(now)) return;
  store.dispatch(setCurrent({ ...now, isInGroup: Boolean(findGroupOf(devices, now.id)) }));
}

/** Reloads the list of displays, and updates the steered one accordingly. */
export async function followList() {
  await loadDisplays(leaveDeleted);
  followNewPlatform();
}

export async function followDeletion(id: DisplayDevice['id']) {
  if (remote().current.id === id) leaveDeleted();
  store.dispatch(removeFromRecentDevices(id));
  await followList();
}
