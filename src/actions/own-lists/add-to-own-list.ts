import type { Artwork } from '@/models/artwork';
import { holdsId } from '@/models/by-id';
import { addFreeArtwork, addPurchased, addToConsigned, addToTransferred } from '@/store/my-area';
import { store } from '@/store/store';

const ADDITIONS = {
  collectedArtworks: addFreeArtwork,
  consigned: addToConsigned,
  purchasedArtworks: addPurchased,
  transferredArtworks: addToTransferred,
};

/** Adds a work that the user has got, unless a reload of the list was faster: it must not count twice. */
export function addToOwnList(list: keyof typeof ADDITIONS, artwork: Artwork) {
  if (holdsId(store.getState().myArea[list], artwork.id)) return;
  store.dispatch(ADDITIONS[list](artwork));
}
