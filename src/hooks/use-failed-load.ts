import { translate } from '@/strings/translate';

import { useReconnected } from './use-reconnected';

/** The reason to show for a failed load, which is retried when the connection returns. */
export function useFailedLoad(onRetry: () => void): string {
  const { isOffline } = useReconnected(onRetry);
  return isOffline ? translate('connection').checkConnection : translate('alerts').oopsSomethingWrong;
}
