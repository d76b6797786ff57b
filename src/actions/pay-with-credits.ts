import { buyArtworkWithCredits, rentArtworkWithCredits, type ChargeOutcome } from '@/api/credits';
import { getArtworkData } from '@/api/content';
import type { Artwork } from '@/models/artwork';
import type { ArtworkPayload } from '@/models/artwork-payload';

import { refreshUserBalance } from './user-balance';

const isHeld = (artwork: Artwork | undefined, { actionType }: ArtworkPayload) =>
  Boolean(actionType === 'rent' ? artwork?.is_rented : artwork?.is_purchased);

/** Orders whose charge was never answered: the next try looks first whether the work is there. */
const unanswered = new Set<string>();

/** Charges an order once, however often its answer gets lost. */
export async function payWithCredits(payload: ArtworkPayload): Promise<ChargeOutcome> {
  const { artwork, actionType, channelId, password, publishUniqueSeq, actionParameters } = payload;
  const order = `${actionType} ${artwork.id}`;
  if (unanswered.has(order) && !isHeld(artwork, payload)) {
    const fresh = await getArtworkData(artwork.id, channelId);
    if (!fresh) return 'unknown';
    unanswered.delete(order);
    if (isHeld(fresh, payload)) return 'paid';
  }
  const pay = actionType === 'rent' ? rentArtworkWithCredits : buyArtworkWithCredits;
  const terms = actionParameters ?? (actionType === 'buy' ? '{}' : undefined);
  const outcome = await pay(artwork.id, channelId, password, publishUniqueSeq, terms);
  if (outcome === 'unknown') unanswered.add(order);
  await refreshUserBalance();
  return outcome;
}
