import { showShortToast } from '@/platform/short-toast';
import { addMark, removeMark, setStatus, type StatusMark } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { refreshDisplayStatus } from './refresh-display-status';

/** Time in milliseconds for a display to execute a command and report it. */
const PATIENCE = 5000;

const remote = () => store.getState().remote;

/** Undoes the change shown in advance if no report confirms it in time. */
async function expire(mark: StatusMark) {
  if (!remote().marks.includes(mark)) return;
  await refreshDisplayStatus();
  store.dispatch(removeMark(mark));
}

/**
 * Sends a command to the steered display or group, and shows the expected result (`mark`) at once. If the command is
 * refused, it takes the mark back and shows a toast. Returns whether it was accepted.
 */
export async function askDisplay(mark: StatusMark, send: () => Promise<boolean>): Promise<boolean> {
  store.dispatch(addMark(mark));
  const isTaken = await send();
  const { current, status } = remote();
  if (!isTaken) {
    store.dispatch(removeMark(mark));
    showShortToast(translate('alerts').oopsSomethingWrong);
  } else if (current.devices || current.id === undefined) {
    // No report will follow from a group, or while no display is steered: so the expected status is kept.
    store.dispatch(setStatus(status));
  } else {
    setTimeout(() => void expire(mark), PATIENCE);
  }
  return isTaken;
}
