import { useEffect, useEffectEvent, useRef } from 'react';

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
