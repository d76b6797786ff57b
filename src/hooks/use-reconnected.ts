import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';

import { useIsConnected } from '@/platform/network';

/** Runs the action each time the connection returns. */
export function useReconnected(action: () => void): { isOffline: boolean } {
  const isOffline = useIsConnected() === false;
  const wasOffline = useRef(isOffline);
  const act = useEffectEvent(action);

  useEffect(() => {
    if (wasOffline.current && !isOffline) act();
    wasOffline.current = isOffline;
  }, [isOffline]);

  return { isOffline };
}

/** Runs the action each time people return to the app: phones break off its requests in the background. */
export function useReturned(action: () => void) {
  const act = useEffectEvent(action);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') act();
    });
    return () => subscription.remove();
  }, []);
}
