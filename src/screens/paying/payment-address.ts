import type { ArtworkPayload } from '@/models/artwork-payload';

/** The payment page for one order, from the service's host on. */
export function paymentAddress(
  { artwork, channelId, publishUniqueSeq, password }: ArtworkPayload,
  type: 'artwork' | 'rent',
): string {
  const query = Object.entries({
    type,
    artworkId: artwork.id,
    channelId,
    share: publishUniqueSeq,
    password,
    fromIframe: 'true',
  }).flatMap(([name, value]) => (value ? `${name}=${encodeURIComponent(value)}` : []));
  return `/buy?${query.join('&')}`;
}

const ENDINGS = [
  { pattern: /\/pending(-rent)?$/, outcome: 'PaymentPending' },
  { pattern: /\/success(-rent)?$/, outcome: 'PaymentSuccess' },
  { pattern: /\/failure(-rent)?$/, outcome: 'PaymentFailure' },
  { pattern: /afterPurchaseBack/, outcome: 'back' },
] as const;

/** The screen that an address of the payment page leads to, if it ends the payment. */
export const outcomeOf = (address: string) => ENDINGS.find(({ pattern }) => pattern.test(address))?.outcome;
