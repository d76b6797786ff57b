import { showShortToast } from '@/platform/short-toast';
import { addMark, removeMark, setStatus, type StatusMark } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { refreshDisplayStatus } from './refresh-display-status';

/** How long a display may take to do what it was asked for, and to report it. */
const PATIENCE = 5000;

const remote = () => store.getState().remote;

/** A display that has not borne out a mark by now did not obey, or its report was lost. */
async function expire(mark: StatusMark) {
  if (!remote().marks.includes(mark)) return;
  await refreshDisplayStatus();
  store.dispatch(removeMark(mark));
}

/**
 * Sends an order to the steered display or group, and shows at once what it will lead to. A refusal is told and taken
 * back. Whether the order was taken.
 */
export async function askDisplay(mark: StatusMark, send: () => Promise<boolean>): Promise<boolean> {
  store.dispatch(addMark(mark));
  const isTaken = await send();
  const { current, status } = remote();
  if (!isTaken) {
    store.dispatch(removeMark(mark));
    showShortToast(translate('alerts').oopsSomethingWrong);
  } else if (current.devices || current.id === undefined) {
    // Neither a group reports nor a display that nobody steers yet: what it was asked for is all there is to know.
    store.dispatch(setStatus(status));
  } else {
    setTimeout(() => void expire(mark), PATIENCE);
  }
  return isTaken;
}
