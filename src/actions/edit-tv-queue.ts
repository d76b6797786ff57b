import { getQueueData, setQueuePlaylist } from '@/api/tv-commands';
import type { QueueSection } from '@/models/display';
import { showShortToast } from '@/platform/short-toast';
import { setPlaylist } from '@/store/aa-tv-player';
import { store } from '@/store/store';
import type { Queue } from '@/store/video-player';
import { translate } from '@/strings/translate';

import { tvQueueTurn } from './in-turn';
import { restoreQueueFromServer } from './restore-queue';
import { converLocalQueueForServer, repeatEdit } from './tv-queue-sections';

const countEntries = (sections: QueueSection[]) =>
  sections.reduce((count, { artworks }) => count + artworks.length, 0);

interface EditOptions {
  /** The queue that was edited, where that isn't the one that the app holds by now. */
  original?: Queue;
  /** What has come to the TV meanwhile goes as well. */
  isWhole?: boolean;
}

/**
 * Puts an edited queue in place of the one that the steered TV plays: at once in the app, then on the TV, whose
 * queue may have grown meanwhile. Whether the service took it; if not, the person is told.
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
    hasNews = countEntries(sections) !== countEntries(wanted);
    return (await setQueuePlaylist(id, sections)) !== undefined;
  });

  if (store.getState().remote.current.id !== id) return isWritten;
  if (!isWritten) {
    showShortToast(translate('alerts').oopsSomethingWrong);
    if (store.getState().aaTVPlayer.playlist === edited) store.dispatch(setPlaylist(before));
  }
  // The service tells everybody of the new queue except who wrote it.
  if (!isWritten || hasNews) await restoreQueueFromServer();
  return isWritten;
}
