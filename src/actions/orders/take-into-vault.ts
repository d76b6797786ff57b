import type { ArtworkPayload } from '@/models/artwork-payload';

import { addToOwnList } from '../own-lists/add-to-own-list';

/** Adds a paid work to the vault without reloading its lists. */
export function takeIntoVault({ artwork, actionType }: ArtworkPayload) {
  if (actionType === 'rent') addToOwnList('transferredArtworks', { ...artwork, is_rented: true });
  else addToOwnList('purchasedArtworks', { ...artwork, is_purchased: true });
}
