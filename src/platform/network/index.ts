/** Whether the device is online; null while unknown. */
import { useSyncExternalStore } from 'react';

function subscribe(listener: () => void) {
  window.addEventListener('online', listener);
  window.addEventListener('offline', listener);
  return () => {
    window.removeEventListener('online', listener);
    window.removeEventListener('offline', listener);
  };
}

export function useIsConnected(): boolean | null {
  return useSyncExternalStore(subscribe, () => navigator.onLine);
}
