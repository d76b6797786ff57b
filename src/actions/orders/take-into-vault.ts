import type { ArtworkPayload } from '@/models/artwork-payload';
import { holdsId } from '@/models/by-id';
import { addPurchased, addToTransferred } from '@/store/my-area';
import { store } from '@/store/store';

/** Adds a paid work to the vault without reloading its lists. */
export function takeIntoVault({ artwork, actionType }: ArtworkPayload) {
  const { purchasedArtworks, transferredArtworks } = store.getState().myArea;
  const isRent = actionType === 'rent';
  if (holdsId(isRent ? transferredArtworks : purchasedArtworks, artwork.id)) return;
  store.dispatch(
    isRent
      ? addToTransferred({ ...artwork, is_rented: true })
      : addPurchased({ ...artwork, is_purchased: true }),
  );
}
