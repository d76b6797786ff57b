import { useState } from 'react';

import { retryFailed } from '@/hooks/retries';
import { useDidUpdate } from '@/hooks/use-did-update';

interface Refreshing {
  refreshing: boolean;
  onRefresh: () => void;
}

/** Lists also refresh by themselves, for example when they open: the spinner shows only after a pull. */
export function usePulled({ refreshing, onRefresh }: Refreshing): Refreshing {
  const [isPulled, setIsPulled] = useState(false);
  useDidUpdate(() => {
    if (!refreshing) setIsPulled(false);
  }, [refreshing]);
  return {
    refreshing: refreshing && isPulled,
    onRefresh: () => {
      setIsPulled(true);
      onRefresh();
      retryFailed();
    },
  };
}
