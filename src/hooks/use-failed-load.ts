import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsConnected } from '@/platform/network';
import { translate } from '@/strings/translate';

/**
 * For what stands in place of something that could not be loaded: gives the reason. What failed for want of a
 * connection is tried again by itself when that returns.
 */
export function useFailedLoad(onRetry: () => void): string {
  const isOffline = useIsConnected() === false;
  const wasOffline = useRef(isOffline);
  const retry = useEffectEvent(onRetry);

  useEffect(() => {
    if (wasOffline.current && !isOffline) retry();
    wasOffline.current = isOffline;
  }, [isOffline]);

  return isOffline ? translate('connection').checkConnection : translate('alerts').oopsSomethingWrong;
}
