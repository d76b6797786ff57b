import type { Artwork } from '@/models/artwork';
import type { ArtworkType } from '@/models/artwork-codes';
import {
  type MyAreaState,
  setCollectedArtworks,
  setCollections,
  setConsigned,
  setPortfolio,
  setPurchasedArtworks,
  setTransferredArtworks,
  setVault,
} from '@/store/my-area';
import { store } from '@/store/store';

/** Puts the new record of a work in the place of the old one, in the list that the work was opened from. */
export function updateOwnLists(artwork: Artwork) {
  const replace = (list: Artwork[]) => list.map((other) => (other.id === artwork.id ? artwork : other));
  const replaceInSets = (sets: MyAreaState['vault']) =>
    sets.map((set) => ({ ...set, artworks: replace(set.artworks) }));
  const { myArea } = store.getState();

  const updates = {
    collected: () => setCollectedArtworks(replace(myArea.collectedArtworks)),
    purchased: () => setPurchasedArtworks(replace(myArea.purchasedArtworks)),
    transferred: () => setTransferredArtworks(replace(myArea.transferredArtworks)),
    vault: () => setVault(replaceInSets(myArea.vault)),
    collection: () => setCollections(replaceInSets(myArea.collections)),
    consigned: () => setConsigned(replace(myArea.consigned)),
    portfolio: () => setPortfolio(replace(myArea.portfolio)),
  } satisfies Record<ArtworkType, () => unknown>;
  if (artwork.relatesTo) store.dispatch(updates[artwork.relatesTo]());
}
