import type { StopPlayingEvent } from '@/messaging/analytics/playback-events';
import { removeItem, saveToAsyncStorage } from '@/platform/storage';

// In turn, so that a removal never comes before what it removes. A lost event is no reason to bother anybody.
let lastWrite: Promise<unknown> = Promise.resolve();
const write = (change: () => Promise<void>) => {
  lastWrite = lastWrite.then(change).catch(() => undefined);
};

/** In case the app is closed while out of sight: the next start then reports the end of this playback. */
export function createStopEventStore(key: string) {
  // What an earlier run left belongs to the start-up, which is perhaps still sending it.
  let isStored = false;
  return {
    store(event: StopPlayingEvent) {
      isStored = true;
      write(() => saveToAsyncStorage(key, event));
    },
    forget() {
      if (!isStored) return;
      isStored = false;
      write(() => removeItem(key));
    },
  };
}
