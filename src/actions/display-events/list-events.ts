import { loadDisplays } from '@/actions/load-displays';
import { isBeingUnpaired } from '@/actions/unpair-display';
import type { DisplayDevice } from '@/models/display';
import { findGroupOf, getAllConnectedDevices } from '@/models/display-groups';
import { detectTVType } from '@/models/display-platforms';
import { systemAlert } from '@/platform/system-alert';
import { closeCoveredRemotes, fromRemote } from '@/routes/place';
import { removeFromRecentDevices, setCurrent, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';

const remote = () => store.getState().remote;

/** What was steered has gone, and its remote with it. Whoever is somewhere else stays there. */
export function leaveDeleted() {
  if (isBeingUnpaired(remote().current.id)) return;
  const kind = remote().current.devices ? 'group' : 'device';
  const way = fromRemote();
  // First of all: edits of its settings are none any more, and nobody is to be warned of them.
  store.dispatch(setCurrent({}));
  way?.navigate('MyDisplays');
  closeCoveredRemotes();
  systemAlert(`Current ${kind} has been deleted`);
}

/** An older player that was replaced by the TV app keeps its id, and needs the other remote. */
function followNewPlatform() {
  const { current, devices } = remote();
  const now = getAllConnectedDevices(devices).find(({ id }) => id === current.id);
  const isTvApp = ({ platform }: Pick<CurrentDisplay, 'platform'>) => detectTVType(platform).isNewTVPlatform;
  if (!now || isTvApp(current) || !isTvApp(now)) return;
  store.dispatch(setCurrent({ ...now, isInGroup: Boolean(findGroupOf(devices, now.id)) }));
}

/** Reads the list of displays anew, with all that this means for the steered one. */
export async function followList() {
  await loadDisplays(leaveDeleted);
  followNewPlatform();
}

export async function followDeletion(id: DisplayDevice['id']) {
  if (remote().current.id === id) leaveDeleted();
  store.dispatch(removeFromRecentDevices(id));
  await followList();
}
