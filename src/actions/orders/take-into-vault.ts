import type { ArtworkPayload } from '@/models/artwork-payload';
import { forgetLaunchLink } from '@/platform/links';

import { addToOwnList } from '../own-lists/add-to-own-list';

/** Adds a paid work to the vault without reloading its lists. */
export function takeIntoVault({ artwork, actionType, publishUniqueSeq }: ArtworkPayload) {
  // A private link is used up by then: a reload would say that it is no longer valid.
  if (publishUniqueSeq) forgetLaunchLink();
  if (actionType === 'rent') addToOwnList('transferredArtworks', { ...artwork, is_rented: true });
  else addToOwnList('purchasedArtworks', { ...artwork, is_purchased: true });
}
