import type { Page } from 'playwright-core';

import type { Artwork } from '../../src/models/artwork';
import type { Channel } from '../../src/models/channel';
import type { OpenedApp } from './app';

export interface StoredQueue {
  artworks?: Artwork[];
  channels?: Channel[];
  /** By default the first work of the queue. */
  currentArtwork?: number;
  currentChannel?: number | null;
}

async function ask<T>({ service }: OpenedApp, path: string, record: object): Promise<T> {
  const form = new FormData();
  form.append('json', JSON.stringify(record));
  const reply = await fetch(`${service.url}/Server${path}`, { method: 'POST', body: form });
  return (await reply.json()) as T;
}

export const readArtworks = async (app: OpenedApp, artworksRange: number[]) =>
  (await ask<{ artworks: Artwork[] }>(app, '/artworks/getArtworksByRange', { artworksRange })).artworks;

export const readChannel = async (app: OpenedApp, channelId: number) =>
  (await ask<{ data: Channel }>(app, '/channels/getChannelData?load=1', { channelId: `${channelId}` })).data;

/** Stores a queue as the app does; the next start restores it. */
export async function storeQueue(page: Page, queue: StoredQueue) {
  const { artworks = [], channels = [] } = queue;
  const fields = {
    playlist: { artworks, channels },
    currentArtwork: queue.currentArtwork ?? artworks[0]?.id ?? channels[0]?.artworks?.[0].id,
    currentChannel: queue.currentChannel ?? (artworks.length ? null : channels[0]?.id),
    repeatMode: 'none',
    _persist: { version: -1, rehydrated: true },
  };
  const record = Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, JSON.stringify(value)]),
  );
  await page.evaluate(async (text) => {
    const key = 'persist:videoPlayer';
    try {
      localStorage.setItem(key, text);
    } catch {
      // Too large for localStorage: the app keeps such queues in IndexedDB.
      const database = await new Promise<IDBDatabase>((resolve) => {
        const request = indexedDB.open('large-texts', 1);
        request.onupgradeneeded = () => request.result.createObjectStore('texts');
        request.onsuccess = () => resolve(request.result);
      });
      const transaction = database.transaction('texts', 'readwrite');
      transaction.objectStore('texts').put(text, [key, 0]);
      await new Promise((resolve) => (transaction.oncomplete = resolve));
      database.close();
      localStorage.setItem(key, '(in the database)');
    }
  }, JSON.stringify(record));
}

/** Restarts the app with a stored queue. */
export async function restartWithQueue({ page }: OpenedApp, queue: StoredQueue) {
  await storeQueue(page, queue);
  await page.reload();
}
