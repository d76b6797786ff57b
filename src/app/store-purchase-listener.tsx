import { useEffect } from 'react';

import { creditLatePurchases } from '@/actions/orders/credit-packs';
import { isEmulator } from '@/platform/device';

/** Listens for purchases in the phone's store as long as the app runs. */
export function StorePurchaseListener() {
  useEffect(() => {
    let stop: (() => void) | undefined;
    let isOver = false;
    const start = async () => {
      if (await isEmulator()) return;
      stop = await creditLatePurchases();
      if (isOver) stop();
    };
    // Without a connection to the store nothing can be bought, and the credit packs say so.
    start().catch(() => undefined);
    return () => {
      isOver = true;
      stop?.();
    };
  }, []);
  return null;
}
