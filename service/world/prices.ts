import type { Artwork } from '@/models/artwork';

import type { World } from './world';

interface Order {
  type?: string;
  /** The private link that the work is bought over. */
  share?: string;
  channelId?: string;
}

interface Terms {
  price?: number | string;
  periodInMonths?: number | string;
}

export const toCents = (amount: number) => Math.round(amount * 100) / 100;

/** What the buyer owes: by the link's terms, else by the catalogue's, else by the work's own. */
export function priceOf({ transfers }: World, artwork: Artwork, { type, share, channelId }: Order): number {
  const isRent = type === 'rent';
  const offered =
    transfers.get(share ?? '')?.actions ?? (isRent && channelId ? artwork.default_preset_actions : []);
  const terms = JSON.parse(
    offered?.find(({ name }) => name === (isRent ? 'rent' : 'buy'))?.parameters ?? '{}',
  ) as Terms;
  if (!isRent) return toCents(Number(terms.price ?? artwork.price ?? 0));
  const months = Number(terms.periodInMonths ?? artwork.loan_period ?? 1);
  return toCents(Number(terms.price ?? artwork.loan_price ?? 0) * months);
}
