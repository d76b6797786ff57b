/*
 * Saves a new name and location, then copies them into the store so that the list and the current
 * entry match without being fetched again. The store is touched only after an accepted save, so a
 * refused one leaves the old names in place. In the list a group takes just the name, while a
 * device takes the location too.
 */
import type { DisplayGroup } from '@/models/display';
import { mergeEdits } from '@/models/merge-edits';
import { readEntries } from '@/platform/sent-json';
import { setCurrentProps, setDevices, type CurrentDisplay } from '@/store/remote';
import { store } from '@/store/store';

import { useSaving } from '../use-player-settings';

export interface Names {
  name: string;
  location: string;
}

const namesIn = (settings: CurrentDisplay['settings']) => {
  const { name, location } = (settings?.Info ?? {}) as Partial<Names>;
  return { name, location };
};

/** Renames a display or group in the list, and keeps everything else in it. */
function renameInList(groups: DisplayGroup[], id: CurrentDisplay['id'], names: Names): DisplayGroup[] {
  return readEntries(groups, (group) => ({
    ...group,
    ...(group.id === id && { name: names.name }),
    devices: readEntries(group.devices, (device) => (device.id === id ? { ...device, ...names } : device)),
  }));
}

/** Renames the steered player or group; returns whether the service accepted it. Other edits stay unsaved. */
export function useRename() {
  const { isSaving, save } = useSaving();
  const rename = async (names: Names) => {
    const { id, settings } = store.getState().remote.current;
    // Only name and location pass through the merge; the other Info fields and settings come from
    // held.
    const isTaken = await save(() => (held) => ({
      ...held,
      Info: { ...held.Info, ...mergeEdits(names, namesIn(settings), namesIn(held)) },
    }));
    // Read again because the list or the selection may have changed during the save. The id from
    // before it still decides which entry is renamed.
    const { current, devices } = store.getState().remote;
    if (!isTaken) return false;
    if (devices) store.dispatch(setDevices(renameInList(devices, id, names)));
    if (current.id === id) store.dispatch(setCurrentProps(names));
    return true;
  };
  return { isSaving, rename };
}
