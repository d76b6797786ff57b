/** Buys credits in the store and has the service credit them. */
import { showAlert } from '@/alerts/alert-presets';
import { addCredits, getProducts, getUserBalance } from '@/api/credits';
import type { ArtworkPayload } from '@/models/artwork-payload';
import type { CreditPack, CreditProduct } from '@/models/credits';
import {
  buy,
  finishPurchase,
  followPurchases,
  getStoreProducts,
  readReceipt,
  type StorePurchase,
} from '@/platform/store-purchases';
import { NavigationService } from '@/routes/navigation-service';
import { rememberSession } from '@/store/session';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { creditsTurn } from '../timing/in-turn';
import { creditsMoved } from './open-charges';
import { refreshUserBalance } from './user-balance';

/** The packs that both the service and the store know; undefined if either request fails. */
export async function loadCreditPacks(): Promise<CreditPack[] | undefined> {
  const products = await getProducts();
  const offered = await getStoreProducts(
    (products ?? []).map((product) => product.provider_product_id),
  ).catch(() => undefined);
  return (
    offered &&
    products?.flatMap((product) => {
      const providerData = offered.find(({ productId }) => productId === product.provider_product_id);
      // Packs without their number of credits are left out.
      return providerData && product.parameters_json ? [{ ...product, providerData }] : [];
    })
  );
}

/** The store requires a UUID to identify the buyer. */
const buyerToken = (userId: number) => `00000000-0000-4000-8000-${String(userId).padStart(12, '0')}`;

const isOwn = ({ buyer }: StorePurchase, userId = store.getState().userData.id) =>
  userId !== undefined && (!buyer || buyer.toLowerCase() === buyerToken(userId));

interface Report {
  /** True if the credits were added and the buyer is still signed in. */
  isCredited: boolean;
  /** The service's message if it refused. */
  text?: string;
}

const reports = new Map<StorePurchase['transactionId'], Promise<Report>>();
/** Purchases paid for but not yet credited. */
const uncredited = new Map<StorePurchase['transactionId'], StorePurchase>();
const credited = new Set<StorePurchase['transactionId']>();

async function send(purchase: StorePurchase, isAwaited: boolean): Promise<Report> {
  const { productId, transactionDate, transactionId } = purchase;
  uncredited.set(transactionId, purchase);
  const receipt = await readReceipt(purchase, isAwaited).catch(() => undefined);
  if (!receipt) return { isCredited: false };
  const reply = await creditsTurn.write(async () => {
    const before = await getUserBalance();
    // The service credits whoever is signed in, which may be another user by now.
    if (!isOwn(purchase)) return undefined;
    const answer = await addCredits(productId, transactionDate, transactionId, receipt);
    const after = answer?.data?.credits_balance;
    if (after && before !== undefined) await creditsMoved(store.getState().userData.id, after - before);
    return answer;
  });
  if (!reply?.data?.credits_balance) return { isCredited: false, text: reply?.message?.text };
  uncredited.delete(transactionId);
  credited.add(transactionId);
  void finishPurchase(purchase).catch(() => undefined);
  await refreshUserBalance();
  // Another user who has signed in meanwhile must not get the message.
  return { isCredited: isOwn(purchase) };
}

/** Shares the running request for a purchase among all callers. */
function report(purchase: StorePurchase, isAwaited: boolean): Promise<Report> {
  const { transactionId } = purchase;
  const running = reports.get(transactionId);
  if (running) return running;
  const started = send(purchase, isAwaited).finally(() => reports.delete(transactionId));
  reports.set(transactionId, started);
  return started;
}

export type PackOutcome = 'SUCCESS' | 'CANCEL' | 'FAILURE';

/** Buys a pack, or retries the crediting of one that was already paid for. */
export async function buyCreditPack({ provider_product_id: productId }: CreditProduct): Promise<PackOutcome> {
  const { id } = store.getState().userData;
  if (id === undefined) return 'FAILURE';
  const isSignedIn = rememberSession();
  const say = (title: string, text: string) =>
    isSignedIn() && showAlert(title, text, [{ text: translate('buttons').ok }]);
  let purchase = [...uncredited.values()].find((paid) => paid.productId === productId && isOwn(paid));
  if (!purchase) {
    const answer = await buy(productId, buyerToken(id));
    if (answer.outcome === 'cancelled') return 'CANCEL';
    if (answer.outcome === 'failed') {
      say(translate('alerts').error, answer.message);
      return 'FAILURE';
    }
    purchase = answer.purchase;
  }
  const { isCredited, text } = await report(purchase, true);
  if (isCredited) return 'SUCCESS';
  if (text) say(translate('alerts').pleaseNote, text);
  return 'FAILURE';
}

/** Resolves once the buyer is signed in. */
const untilBuyerIsHere = (purchase: StorePurchase) =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (!isOwn(purchase)) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = store.subscribe(check);
    check();
  });

/** For packs credited without a screen waiting for them. */
export const sayPackIsCredited = (pack: { product: CreditProduct; artworkPayload?: ArtworkPayload }) =>
  NavigationService.pushForce('PurchaseStatus', { ...pack, isCredited: true });

async function creditLate(purchase: StorePurchase) {
  if (!purchase.productId.startsWith('credits_')) return;
  await untilBuyerIsHere(purchase);
  // The store reports some purchases twice.
  if (reports.has(purchase.transactionId) || credited.has(purchase.transactionId)) return;
  // Failures are silent: the store reports the purchase again at the next start.
  if (!(await report(purchase, false)).isCredited) return;
  const product = (await getProducts())?.find(
    ({ provider_product_id }) => provider_product_id === purchase.productId,
  );
  if (product) sayPackIsCredited({ product });
}

/** Credits purchases from an earlier run of the app, and those that somebody else has approved since. */
export const creditLatePurchases = () => followPurchases((purchase) => void creditLate(purchase));
