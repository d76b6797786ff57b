import { newestLoad } from '@/actions/timing/newest-load';
import { getArtworkData } from '@/api/content';
import { uniqueById } from '@/models/by-id';
import { store } from '@/store/store';

const startRenewal = newestLoad();

/**
 * Reads the user's works that are still being uploaded or processed. Push messages tell how these go on, but not to an
 * app that is offline or, on iPhones, in the background. One after the other: there can be hundreds, and people return
 * often.
 */
export async function renewUploads() {
  const isNewest = startRenewal();
  const { portfolio, collectedArtworks } = store.getState().myArea;
  const unfinished = uniqueById([...portfolio, ...collectedArtworks]).filter(
    ({ status }) => status === 'UPLOADING' || status === 'PENDING',
  );
  for (const { id } of unfinished) {
    if (!isNewest()) return;
    // Updates every copy of the work in the app.
    await getArtworkData(id);
  }
}
