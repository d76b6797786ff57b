import type { ArtworkPayload } from '@/models/artwork-payload';

import { readJson } from './artwork-actions';

/** Amounts are sums of money: no dust behind the cents. */
export const toCents = (amount: number) => Math.round(amount * 100) / 100;

/** What an order costs: by the terms of its link or catalogue, and where those are silent by the work's own. */
export function amountDue({ artwork, actionType, actionParameters }: ArtworkPayload): number {
  const terms = actionParameters ? readJson(actionParameters) : undefined;
  if (actionType === 'buy') return toCents(Number(terms?.price ?? artwork.price ?? 0));
  const price = Number(terms?.price ?? artwork.loan_price ?? 0);
  return toCents(price * Number(terms?.periodInMonths ?? artwork.loan_period ?? 1));
}

/** What the buyer's credits lack; 0 when they are enough. */
export const shortfall = (payload: ArtworkPayload, balance: number | undefined) =>
  Math.max(0, toCents(amountDue(payload) - Number(balance ?? 0)));
