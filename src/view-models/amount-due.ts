import type { Artwork } from '@/models/artwork';
import type { ArtworkPayload } from '@/models/artwork-payload';

import { readJson } from './artwork-actions';

/** Rounds to cents, which removes floating-point errors. */
export const toCents = (amount: number) => Math.round(amount * 100) / 100;

/** The price of an order by the terms of its link or catalogue, else by those of the work. */
export function amountDue({ artwork, actionType, actionParameters }: ArtworkPayload): number {
  const terms = actionParameters ? readJson(actionParameters) : undefined;
  if (actionType === 'buy') return toCents(Number(terms?.price ?? artwork.price ?? 0));
  const price = Number(terms?.price ?? artwork.loan_price ?? 0);
  return toCents(price * Number(terms?.periodInMonths ?? artwork.loan_period ?? 1));
}

/** The order with the work's present price, if that is known. The terms of a link or catalogue still come first. */
export const atPrice = (payload: ArtworkPayload, price: Artwork['price']): ArtworkPayload =>
  Number(price) ? { ...payload, artwork: { ...payload.artwork, price } } : payload;

/** How many credits the buyer is missing; 0 when they have enough. */
export const shortfall = (payload: ArtworkPayload, balance: number | undefined) =>
  Math.max(0, toCents(amountDue(payload) - Number(balance ?? 0)));
