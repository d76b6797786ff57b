import { getArtworkData } from '@/api/content';
import { uniqueById } from '@/models/by-id';
import { store } from '@/store/store';

/**
 * Reads the user's works that are still being uploaded or processed. Push messages tell how these go on, but not to an
 * app that is offline or, on iPhones, in the background.
 */
export function renewUploads() {
  const { portfolio, collectedArtworks } = store.getState().myArea;
  // Reading a work updates every copy of it in the app.
  uniqueById([...portfolio, ...collectedArtworks])
    .filter(({ status }) => status === 'UPLOADING' || status === 'PENDING')
    .forEach(({ id }) => void getArtworkData(id));
}
