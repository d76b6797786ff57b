import { translate } from '@/strings/translate';

import { useReconnected } from './use-reconnected';

/**
 * For the placeholder of something that failed to load: returns the reason, and retries when the connection
 * returns.
 */
export function useFailedLoad(onRetry: () => void): string {
  const { isOffline } = useReconnected(onRetry);
  return isOffline ? translate('connection').checkConnection : translate('alerts').oopsSomethingWrong;
}
