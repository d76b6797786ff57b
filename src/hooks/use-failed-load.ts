import { translate } from '@/strings/translate';

import { useReconnected, useReturned } from './use-reconnected';

/** The reason to show for a failed load, which is retried when the connection or the person returns. */
export function useFailedLoad(onRetry: () => void): string {
  const { isOffline } = useReconnected(onRetry);
  useReturned(onRetry);
  return isOffline ? translate('connection').checkConnection : translate('alerts').oopsSomethingWrong;
}
