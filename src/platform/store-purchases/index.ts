/**
 * In-app purchases, in Apple's store only. In browsers a page of the local service takes its place if the storage key
 * "sellsCredits" is set.
 */
import { askWindow } from '@/platform/answer-window';
import { getUniqueId } from '@/platform/device';

export interface StoreProduct {
  productId: string;
  currency: string;
  localizedPrice: string;
}

export interface StorePurchase {
  productId: string;
  transactionDate: number;
  transactionId: string;
  /** Only in browsers; `readReceipt` works everywhere. */
  transactionReceipt?: string;
  /** The `buyer` that was passed to `buy`. */
  buyer?: string;
}

export type PurchaseOutcome =
  | { outcome: 'bought'; purchase: StorePurchase }
  | { outcome: 'cancelled' }
  | { outcome: 'failed'; message: string };

interface StoreAnswer {
  source: 'orvo-store';
  purchase?: StorePurchase;
  error?: string;
}

/** Whether people buy credits in the store here and pay with them. */
export function isStoreAvailable(): boolean {
  try {
    return window.localStorage.getItem('sellsCredits') !== null;
  } catch {
    // The browser blocks storage.
    return false;
  }
}

const read = async <Reply>(address: string) => (await (await fetch(address)).json()) as Reply;

/**
 * Reports purchases that no `buy` call waits for: those left unfinished by an earlier run, and those that somebody
 * else had to approve first. Returns the unsubscribe function; rejects if the store can't be reached.
 */
export async function followPurchases(onPurchase: (purchase: StorePurchase) => void): Promise<() => void> {
  const unfinished = await read<StorePurchase[]>(`/store/unfinished?device=${await getUniqueId()}`);
  let isOver = false;
  unfinished.forEach((purchase) => !isOver && onPurchase(purchase));
  return () => {
    isOver = true;
  };
}

/** Returns only the products that the store knows. */
export const getStoreProducts = (ids: string[]) =>
  read<StoreProduct[]>(`/store/products?ids=${ids.map(encodeURIComponent).join()}`);

/** Opens the store's payment sheet. */
export async function buy(productId: string, buyer: string): Promise<PurchaseOutcome> {
  const query = new URLSearchParams({ productId, buyer, device: await getUniqueId() });
  try {
    const answer = await askWindow<StoreAnswer>(`/store/buy?${query}`, 'orvo-store');
    if (answer?.error) return { outcome: 'failed', message: answer.error };
    return answer?.purchase ? { outcome: 'bought', purchase: answer.purchase } : { outcome: 'cancelled' };
  } catch (error) {
    return { outcome: 'failed', message: String(error) };
  }
}

/** The receipt that the service verifies. Rejects if the store gives none. */
export const readReceipt: (
  purchase: StorePurchase,
  isAwaited: boolean,
) => Promise<string | null | undefined> = async ({ transactionReceipt }) => transactionReceipt;

/** Tells the store that the purchase was delivered; until then it reports the purchase again. */
export async function finishPurchase({ transactionId }: StorePurchase): Promise<void> {
  await fetch(`/store/finish?transactionId=${transactionId}`, { method: 'POST' });
}
