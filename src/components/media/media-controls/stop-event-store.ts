import type { StopPlayingEvent } from '@/messaging/analytics/playback-events';
import { removeItem, saveToAsyncStorage } from '@/platform/storage';

// Writes run one after another, so that a removal can't overtake the write before it. Failures are ignored: only an
// analytics event is lost.
let lastWrite: Promise<unknown> = Promise.resolve();
const write = (change: () => Promise<void>) => {
  lastWrite = lastWrite.then(change).catch(() => undefined);
};

/** Stores the stop event in case the system ends the app in the background; the next start then logs it. */
export function createStopEventStore(key: string) {
  // An event from an earlier run belongs to the start-up code, which may still be sending it.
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
