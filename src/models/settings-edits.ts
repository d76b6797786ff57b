import isEqual from 'fast-deep-equal';

import { withAllSections } from './all-sections';
import type { PlayerDeviceSettings } from './display';

/** Leaves out what the player reports about itself, which changes without any edit. */
function editable(settings: PlayerDeviceSettings) {
  const { Info, DeviceStorage, ...sections } = withAllSections(settings);
  return {
    ...sections,
    info: [Info?.name, Info?.location, Info?.playerType],
    storage: [DeviceStorage.DedicatedStorage, DeviceStorage.StoragePath],
  };
}

/** Whether two records of a player's settings differ in what people can edit. */
export const hasEdits = (
  saved: PlayerDeviceSettings | undefined,
  edited: PlayerDeviceSettings | undefined,
): boolean => Boolean(saved && edited && !isEqual(editable(saved), editable(edited)));
