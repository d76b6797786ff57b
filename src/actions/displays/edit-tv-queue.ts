import isEqual from 'fast-deep-equal';

import { getQueueData, setQueuePlaylist } from '@/api/tv-commands';
import type { Queue } from '@/models/queue';
import { showShortToast } from '@/platform/short-toast';
import { setPlaylist } from '@/store/aa-tv-player';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { tvQueueTurn } from '../timing/in-turn';
import { restoreQueueFromServer } from './restore-queue';
import { converLocalQueueForServer, repeatEdit } from './tv-queue-sections';

interface EditOptions {
  /** The queue before the edit, if the store has a newer one by now. */
  original?: Queue;
  /** Also replaces what was added to the TV's queue meanwhile. */
  isWhole?: boolean;
}

/**
 * Saves an edited queue of the steered TV: at once in the app, then in the service, merged with what was added there
 * meanwhile. Returns whether it was saved; a failure shows a toast.
 */
export async function editTvQueue(
  edited: Queue,
  { original, isWhole = false }: EditOptions = {},
): Promise<boolean> {
  const { remote, aaTVPlayer } = store.getState();
  const { id } = remote.current;
  if (id === undefined) return false;
  const before = aaTVPlayer.playlist;
  store.dispatch(setPlaylist(edited));

  let hasNews = false;
  const isWritten = await tvQueueTurn(id).write(async () => {
    const wanted = converLocalQueueForServer(edited);
    if (isWhole) return (await setQueuePlaylist(id, wanted)) !== undefined;
    const held = await getQueueData(id, true);
    if (!held) return false;
    const sections = repeatEdit(held, converLocalQueueForServer(original ?? before), wanted);
    hasNews = !isEqual(sections, wanted);
    return (await setQueuePlaylist(id, sections)) !== undefined;
  });

  if (store.getState().remote.current.id !== id) return isWritten;
  if (!isWritten) {
    showShortToast(translate('alerts').oopsSomethingWrong);
    if (store.getState().aaTVPlayer.playlist === edited) store.dispatch(setPlaylist(before));
  }
  // The service notifies every device of the new queue except this one.
  if (!isWritten || hasNews) await restoreQueueFromServer();
  return isWritten;
}
