import { useSyncExternalStore } from 'react';

const INTERVAL = 5000;

function everyInterval(look: () => void) {
  const timer = setInterval(look, INTERVAL);
  return () => clearInterval(timer);
}

/** A value that depends on the current time: read again every five seconds. */
export const useOverTime = <Value>(read: () => Value) => useSyncExternalStore(everyInterval, read);
