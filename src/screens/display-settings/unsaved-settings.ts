import { isContentChanged } from '@/models/display-content';
import { store } from '@/store/store';

/** Whether edits of what the steered player or group plays wait to be saved. */
export function hasContentEdits(): boolean {
  const { deviceContent: saved, tempDeviceContent: edited, current } = store.getState().remote;
  return Boolean(saved && edited && isContentChanged(saved, edited, Boolean(current.devices)));
}
