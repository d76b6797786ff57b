import { isContentChanged } from '@/models/display-content';
import { store } from '@/store/store';

/** Whether the steered player's or group's content has unsaved edits. */
export function hasContentEdits(): boolean {
  const { deviceContent: saved, tempDeviceContent: edited, current } = store.getState().remote;
  return Boolean(saved && edited && isContentChanged(saved, edited, Boolean(current.devices)));
}
