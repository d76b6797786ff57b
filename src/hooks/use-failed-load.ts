import { translate } from '@/strings/translate';

import { useReconnected } from './use-reconnected';

/**
 * For what stands in place of something that could not be loaded: gives the reason. What failed for want of a
 * connection is tried again by itself when that returns.
 */
export function useFailedLoad(onRetry: () => void): string {
  const { isOffline } = useReconnected(onRetry);
  return isOffline ? translate('connection').checkConnection : translate('alerts').oopsSomethingWrong;
}
