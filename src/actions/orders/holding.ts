import { getArtworkData } from '@/api/content';
import { getArtworkDataFromTransfer } from '@/api/transfers';
import type { Artwork } from '@/models/artwork';
import type { ArtworkPayload } from '@/models/artwork-payload';
import { isOffSale } from '@/view-models/artwork-actions';

const isHeld = (artwork: Artwork, { actionType }: ArtworkPayload) =>
  actionType === 'rent' ? artwork.is_rented : artwork.is_purchased;

/** Whether the buyer already had the work when its page was loaded. */
export const wasHeld = (payload: ArtworkPayload) => isHeld(payload.artwork, payload);

/** How the service has an ordered work now; all fields are undefined if the request fails. */
export interface Ordered extends Pick<Artwork, 'price'> {
  /** Whether the buyer has the work. */
  isHeld?: boolean;
  /** Whether it can't be bought any more. */
  isOffSale?: boolean;
}

export async function readOrdered(payload: ArtworkPayload): Promise<Ordered> {
  const { artwork, actionType, channelId, publishUniqueSeq, password } = payload;
  // A private link also returns hidden works, but may have expired with the purchase.
  const linked = publishUniqueSeq
    ? await getArtworkDataFromTransfer(artwork.id, publishUniqueSeq, password)
    : undefined;
  const fresh = linked ?? (await getArtworkData(artwork.id, channelId, actionType === 'buy'));
  if (!fresh) return {};
  return {
    isHeld: Boolean(isHeld(fresh, payload)),
    // Private links sell, and catalogues lend, on terms of their own.
    isOffSale: actionType === 'buy' && !publishUniqueSeq && isOffSale(fresh),
    price: fresh.price,
  };
}

/** Paid since the page was loaded: on another device, or by a charge whose response was lost. */
export const isNewlyHeld = (payload: ArtworkPayload, isHeldNow: boolean | undefined) =>
  wasHeld(payload) === false && isHeldNow === true;
