import type { ArtworkPayload } from '@/models/artwork-payload';

/** Path and query of the payment page for one order. */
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

/** The screen to open for a URL of the payment page; undefined while the payment isn't over. */
export const outcomeOf = (address: string) => ENDINGS.find(({ pattern }) => pattern.test(address))?.outcome;
