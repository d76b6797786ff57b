import { useSyncExternalStore } from 'react';

const INTERVAL = 5000;

function everyInterval(look: () => void) {
  const timer = setInterval(look, INTERVAL);
  return () => clearInterval(timer);
}

/** A value that changes with the time alone: read again every five seconds. */
export const useOverTime = <Value>(read: () => Value) => useSyncExternalStore(everyInterval, read);
