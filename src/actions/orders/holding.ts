import { getArtworkData } from '@/api/content';
import { getArtworkDataFromTransfer } from '@/api/transfers';
import type { Artwork } from '@/models/artwork';
import type { ArtworkPayload } from '@/models/artwork-payload';

const isHeld = (artwork: Artwork, { actionType }: ArtworkPayload) =>
  actionType === 'rent' ? artwork.is_rented : artwork.is_purchased;

/** Whether the buyer held the ordered work when its page was read. */
export const wasHeld = (payload: ArtworkPayload) => isHeld(payload.artwork, payload);

/** Whether the buyer holds the ordered work now; nothing without an answer. */
export async function readIsHeld(payload: ArtworkPayload): Promise<boolean | undefined> {
  const { artwork, channelId, publishUniqueSeq, password } = payload;
  // A link shows works that are hidden otherwise, and may have ended with the purchase.
  const linked = publishUniqueSeq
    ? await getArtworkDataFromTransfer(artwork.id, publishUniqueSeq, password)
    : undefined;
  const fresh = linked ?? (await getArtworkData(artwork.id, channelId));
  return fresh && Boolean(isHeld(fresh, payload));
}

/** Paid for since the page was read: on another device, or by a payment that nobody saw end. */
export const isNewlyHeld = (payload: ArtworkPayload, isHeldNow: boolean | undefined) =>
  wasHeld(payload) === false && isHeldNow === true;
