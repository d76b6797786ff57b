/**
 * What the phone's store sells in the app. Only Apple's does; in browsers a page of the local service takes its
 * place, where the stored switch "sellsCredits" asks for it.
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
  /** The proof that the service checks. */
  transactionReceipt: string;
  /** Who bought it, as `buy` was told. */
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

/** Whether people pay with credits here, which they buy in the store. */
export function isStoreAvailable(): boolean {
  try {
    return window.localStorage.getItem('sellsCredits') !== null;
  } catch {
    // The browser lets pages keep nothing.
    return false;
  }
}

const read = async <Reply>(address: string) => (await (await fetch(address)).json()) as Reply;

/**
 * Hands over what was bought without `buy` waiting for it: purchases of an earlier run that were never finished,
 * or that somebody had to allow first. Gives what ends it; rejects when there is no way to the store.
 */
export async function followPurchases(onPurchase: (purchase: StorePurchase) => void): Promise<() => void> {
  const unfinished = await read<StorePurchase[]>(`/store/unfinished?device=${await getUniqueId()}`);
  let isOver = false;
  unfinished.forEach((purchase) => !isOver && onPurchase(purchase));
  return () => {
    isOver = true;
  };
}

/** Those of the products that the store knows. */
export const getStoreProducts = (ids: string[]) =>
  read<StoreProduct[]>(`/store/products?ids=${ids.map(encodeURIComponent).join()}`);

/** Opens the store's sheet. */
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

/** Tells the store that the buyer has got what they paid for; until then it hands the purchase over again. */
export async function finishPurchase({ transactionId }: StorePurchase): Promise<void> {
  await fetch(`/store/finish?transactionId=${transactionId}`, { method: 'POST' });
}
