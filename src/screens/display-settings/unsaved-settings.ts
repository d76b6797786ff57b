import isEqual from 'fast-deep-equal';

import type { PlayerDeviceSettings } from '@/models/display';
import { isContentChanged } from '@/models/display-content';
import { store } from '@/store/store';

import { withAllSections } from './all-sections';

/** What a player reports about itself is no edit. */
function editable(settings: PlayerDeviceSettings) {
  const { Info, DeviceStorage, ...sections } = withAllSections(settings);
  return {
    ...sections,
    info: [Info.name, Info.location, Info.playerType],
    storage: { ...DeviceStorage, StorageOptions: undefined },
  };
}

/** Whether edits wait to be saved. */
export const hasEdits = (
  saved: PlayerDeviceSettings | undefined,
  edited: PlayerDeviceSettings | undefined,
): boolean => Boolean(saved && edited && !isEqual(editable(saved), editable(edited)));

/** The same of what the steered player or group plays. */
export function hasContentEdits(): boolean {
  const { deviceContent: saved, tempDeviceContent: edited, current } = store.getState().remote;
  return Boolean(saved && edited && isContentChanged(saved, edited, Boolean(current.devices)));
}
