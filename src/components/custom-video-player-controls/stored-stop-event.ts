import { STOP_EVENT_KEY, type StopPlayingEvent } from '@/messaging/analytics/playback-events';
import { removeItem, saveToAsyncStorage } from '@/platform/storage';

// What an earlier run left belongs to the start-up, which is perhaps still sending it.
let isStored = false;
let lastWrite: Promise<unknown> = Promise.resolve();

// In turn, so that a removal never comes before what it removes. A lost event is no reason to bother anybody.
const write = (change: () => Promise<void>) => {
  lastWrite = lastWrite.then(change).catch(() => undefined);
};

/** In case the app is closed while out of sight: the next start then reports the end of this playback. */
export function storeStopEvent(event: StopPlayingEvent) {
  isStored = true;
  write(() => saveToAsyncStorage(STOP_EVENT_KEY, event));
}

export function forgetStopEvent() {
  if (!isStored) return;
  isStored = false;
  write(() => removeItem(STOP_EVENT_KEY));
}
