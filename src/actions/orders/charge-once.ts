import { buyArtworkWithCredits, getUserBalance, rentArtworkWithCredits } from '@/api/credits';
import type { ArtworkPayload } from '@/models/artwork-payload';
import { untilSessionEnds } from '@/store/session';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';
import { amountDue, atPrice, shortfall, toCents } from '@/view-models/amount-due';

import { isNewlyHeld, type Ordered, readOrdered, wasHeld } from './holding';
import {
  creditsMoved,
  findOpenCharge,
  forgetOpenCharge,
  keepOpenCharge,
  type OpenCharge,
  type Standing,
} from './open-charges';
import { refreshUserBalance } from './user-balance';

/**
 * Nothing was charged if the buyer is "short" of credits, nor if the work is "offSale", nor if the price has risen:
 * `dearer` is the order with the new one.
 */
export type OrderOutcome = 'paid' | 'refused' | 'unknown' | 'short' | 'offSale' | { dearer: ArtworkPayload };

/** Time in milliseconds in which a lost charge may still reach the service, or show in what is read from it. */
const ON_ITS_WAY = 20_000;
const LOOK_AGAIN = 2000;

type Buyer = OpenCharge['buyer'];

const isSignedIn = (buyer: Buyer) => store.getState().userData.id === buyer;

/** Fields whose request failed are undefined; all of them if another user has signed in. */
async function readStanding(payload: ArtworkPayload, buyer: Buyer): Promise<Partial<Standing> & Ordered> {
  const [ordered, balance] = await Promise.all([untilSessionEnds(readOrdered(payload)), getUserBalance()]);
  if (!isSignedIn(buyer)) return {};
  if (balance !== undefined) store.dispatch(setUserData({ credits_balance: balance }));
  return { ...ordered, balance };
}

/**
 * Whether the charge succeeded; undefined if unknown. A further edition of a work that the buyer already has only
 * shows in the balance.
 */
function wentThrough({ before, price }: OpenCharge, now: Partial<Standing>): boolean | undefined {
  if (!before.isHeld) return now.isHeld;
  return now.balance === undefined ? undefined : price > 0 && toCents(before.balance - now.balance) >= price;
}

const isOnItsWay = ({ isAnswered, since }: OpenCharge) =>
  !isAnswered && Math.abs(Date.now() - since) < ON_ITS_WAY;

/** Polls until it is known whether the charge succeeded. */
async function settle(charge: OpenCharge, buyer: Buyer, payload: ArtworkPayload) {
  for (;;) {
    const now = await readStanding(payload, buyer);
    const isPaid = wentThrough(charge, now);
    if (isPaid !== false || !isOnItsWay(charge)) return { now, isPaid };
    await new Promise((resolve) => setTimeout(resolve, LOOK_AGAIN));
  }
}

/** Checks whether an earlier attempt succeeded, or the order was paid on another device since the page was loaded. */
async function lookBack(order: string, buyer: Buyer, payload: ArtworkPayload) {
  const earlier = await findOpenCharge(order);
  if (earlier) return settle(earlier, buyer, payload);
  const now = await readStanding(payload, buyer);
  return { now, isPaid: isNewlyHeld(payload, now.isHeld) };
}

/** Charges an order, unless an earlier attempt with a lost response has succeeded. */
export async function chargeOnce(
  order: string,
  buyer: Buyer,
  payload: ArtworkPayload,
): Promise<OrderOutcome> {
  const { artwork, actionType, channelId, password, publishUniqueSeq, actionParameters } = payload;
  const { now, isPaid } = await lookBack(order, buyer, payload);
  if (isPaid === undefined) return 'unknown';
  if (isPaid) {
    await forgetOpenCharge(order);
    return 'paid';
  }
  if (now.isOffSale) return 'offSale';

  // The service charges the present price: nobody pays more than the order says.
  const present = atPrice(payload, now.price);
  if (amountDue(present) > amountDue(payload)) return { dearer: present };

  const balance = now.balance ?? Number(store.getState().userData.credits_balance ?? 0);
  if (shortfall(present, balance)) return 'short';
  const price = amountDue(present);
  const before = { isHeld: now.isHeld ?? Boolean(wasHeld(payload)), balance };
  const charge = { buyer, price, before, since: Date.now(), isAnswered: false };
  await keepOpenCharge(order, charge);
  // Another user has signed in: the service would charge their credits.
  if (!isSignedIn(buyer)) {
    await forgetOpenCharge(order);
    return 'refused';
  }

  const pay = actionType === 'rent' ? rentArtworkWithCredits : buyArtworkWithCredits;
  const terms = actionParameters ?? (actionType === 'buy' ? '{}' : undefined);
  const outcome = await pay(artwork.id, channelId, password, publishUniqueSeq, terms);
  if (outcome !== 'paid') {
    await keepOpenCharge(order, { ...charge, since: Date.now(), isAnswered: outcome !== 'lost' });
    const isThrough = wentThrough(charge, await readStanding(payload, buyer));
    if (isThrough === false && outcome === 'refused') await forgetOpenCharge(order);
    if (!isThrough) return outcome === 'refused' ? 'refused' : 'unknown';
  }
  await forgetOpenCharge(order);
  await creditsMoved(buyer, -price);
  await refreshUserBalance();
  return 'paid';
}
