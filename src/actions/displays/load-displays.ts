import isEqual from 'fast-deep-equal';

import { getDevicesAndGroupsByUser } from '@/api/displays';
import { withRetry } from '@/api/with-retry';
import type { DisplayGroup } from '@/models/display';
import { getAllConnectedDevices, getLastAccessedDevices } from '@/models/display-groups';
import { isWhole } from '@/platform/sent-json';
import { RECENTLY_DEVICES_LIMIT, setCurrent, setDevices, updateRecentDevices } from '@/store/remote';
import { store } from '@/store/store';

const readGroups = withRetry(async () => {
  const reply = await getDevicesAndGroupsByUser();
  if (!reply) throw new Error('The displays can’t be read');
  return reply.devices;
});

function letGo(): void {
  store.dispatch(setCurrent({}));
}

let newest: Promise<DisplayGroup[] | undefined> | undefined;

function takeOver(groups: DisplayGroup[], letGoOfSelected: () => void) {
  const { current, devices } = store.getState().remote;
  // The selected one can also be a group.
  const isHeld = [...groups, ...getAllConnectedDevices(groups)].some(({ id }) => id === current.id);
  // A record that can't be read is missing, too. And without displays, the remote of an older player closes by itself.
  const isGone = !isHeld && isWhole(groups) && Boolean(groups.length || current.devices);
  if (current.id && isGone) letGoOfSelected();
  if (!isEqual(devices, groups)) store.dispatch(setDevices(groups));
}

/**
 * Loads the user's displays into the store, and deselects the current one if it is no longer among them. Resolves
 * with undefined if the request fails. If a newer load has started, resolves with that one's result.
 */
export function loadDisplays(letGoOfSelected = letGo): Promise<DisplayGroup[] | undefined> {
  const loading: typeof newest = readGroups()
    .catch(() => undefined)
    .then((groups) => {
      if (newest !== loading) return newest;
      if (groups) takeOver(groups, letGoOfSelected);
      return groups;
    });
  newest = loading;
  return loading;
}

/** Fills the list of recent displays if it is empty. */
export function setDefaultRecentDisplays(groups: DisplayGroup[] | undefined) {
  if (store.getState().remote.recentDevices.length) return;
  const recent = getLastAccessedDevices(getAllConnectedDevices(groups), RECENTLY_DEVICES_LIMIT);
  recent.reverse().forEach(({ id }) => store.dispatch(updateRecentDevices(id)));
}
