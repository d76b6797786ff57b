import { Platform } from 'react-native';
import {
  ErrorCode,
  fetchProducts,
  finishTransaction,
  getPendingTransactionsIOS,
  getReceiptDataIOS,
  initConnection,
  purchaseErrorListener,
  purchaseUpdatedListener,
  requestPurchase,
  requestReceiptRefreshIOS,
  type Purchase,
} from 'react-native-iap';

import { waitBriefly } from '../wait-briefly';
import type { PurchaseOutcome, StoreProduct, StorePurchase } from './index';

export type { PurchaseOutcome, StoreProduct, StorePurchase } from './index';

export const isStoreAvailable = (): boolean => Platform.OS === 'ios';

/** Purchases reported by the store's listeners, until `finishPurchase`. */
const transactions = new Map<string, Purchase>();

function toStorePurchase(purchase: Purchase): StorePurchase {
  transactions.set(purchase.id, purchase);
  return {
    productId: purchase.productId,
    transactionDate: purchase.transactionDate,
    transactionId: purchase.id,
    buyer: ('appAccountToken' in purchase && purchase.appAccountToken) || undefined,
  };
}

/** The pending `buy` call: the store reports results only through its listeners, including a cancellation. */
let openSheet: { productId: string; answer: (outcome: PurchaseOutcome) => void } | undefined;

/**
 * In milliseconds. The library leaves out a result that it takes for a repeated one, such as a second cancellation soon
 * after the first. A purchase that comes later goes to the listener of `followPurchases`.
 */
const REPORT_PATIENCE = 1000;

export async function followPurchases(onPurchase: (purchase: StorePurchase) => void): Promise<() => void> {
  await initConnection();
  const handOver = (transaction: Purchase) => {
    const sheet = openSheet?.productId === transaction.productId ? openSheet : undefined;
    const purchase = toStorePurchase(transaction);
    if (!sheet) return onPurchase(purchase);
    openSheet = undefined;
    sheet.answer({ outcome: 'bought', purchase });
  };
  const subscriptions = [
    purchaseUpdatedListener(handOver),
    purchaseErrorListener(({ code, message }) => {
      openSheet?.answer(
        code === ErrorCode.UserCancelled ? { outcome: 'cancelled' } : { outcome: 'failed', message },
      );
      openSheet = undefined;
    }),
  ];
  const unfinished = await getPendingTransactionsIOS().catch(() => []);
  unfinished.forEach(handOver);
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

export async function getStoreProducts(ids: string[]): Promise<StoreProduct[]> {
  const products = await fetchProducts({ skus: ids, type: 'in-app' });
  return (products ?? []).map(({ id, currency, displayPrice }) => ({
    productId: id,
    currency,
    localizedPrice: displayPrice,
  }));
}

export function buy(productId: string, buyer: string): Promise<PurchaseOutcome> {
  return new Promise((resolve) => {
    const sheet = { productId, answer: resolve };
    openSheet = sheet;
    const closeSilently = () => {
      if (openSheet !== sheet) return;
      openSheet = undefined;
      resolve({ outcome: 'cancelled' });
    };
    requestPurchase({
      type: 'in-app',
      request: { apple: { sku: productId, appAccountToken: buyer } },
    })
      .then(() => setTimeout(closeSilently, REPORT_PATIENCE))
      .catch((error: Error) => {
        openSheet = undefined;
        resolve({ outcome: 'failed', message: error.message });
      });
  });
}

/** Pauses in milliseconds before each look at the phone's receipt, which new purchases reach late. */
const LOOKS = [0, 1000, 3000];
/** In milliseconds: long enough to type a password. */
const RENEWAL_PATIENCE = 60_000;

/** Receipts name their purchases in plain text. One that can't be decoded is sent as it is. */
function holdsPurchase(receipt: string, id: string): boolean {
  try {
    return atob(receipt).includes(id);
  } catch {
    return true;
  }
}

/** Renewing the receipt makes the store ask for a password: only for buyers who wait, or on a phone without any. */
export async function readReceipt(
  { transactionId }: StorePurchase,
  isAwaited: boolean,
): Promise<string | null | undefined> {
  let receipt: string | null | undefined;
  for (const pause of LOOKS) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    receipt = await getReceiptDataIOS().catch(() => undefined);
    if (receipt && holdsPurchase(receipt, transactionId)) return receipt;
  }
  if (receipt && !isAwaited) return receipt;
  const renewed = await waitBriefly(
    requestReceiptRefreshIOS().catch(() => undefined),
    RENEWAL_PATIENCE,
  );
  // Not read again: the library would make that wait for the renewal.
  return renewed ?? receipt;
}

export async function finishPurchase({ transactionId }: StorePurchase): Promise<void> {
  const purchase = transactions.get(transactionId);
  if (!purchase) return;
  await finishTransaction({ purchase, isConsumable: true });
  transactions.delete(transactionId);
}
