import { deleteArtwork } from '@/api/editing';
import type { Artwork } from '@/models/artwork';
import type { ArtworkType } from '@/models/artwork-codes';
import { holdsId } from '@/models/by-id';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { removeArtworkFromWishlist, removeFromPortfolio, removeFromVault } from '@/store/my-area';
import { store } from '@/store/store';
import { tellGone } from '@/store/tell-news';
import { translate } from '@/strings/translate';

const VAULT: (ArtworkType | undefined)[] = ['collected', 'purchased', 'transferred', 'vault'];

/**
 * Removes the work first from the lists with a counter, each by its own action, which updates the counter; then from
 * all others.
 */
function forget({ id, relatesTo }: Artwork) {
  const { wishlist, collectedArtworks } = store.getState().myArea;
  const isInVault = relatesTo ? VAULT.includes(relatesTo) : holdsId(collectedArtworks, id);
  store.dispatch(isInVault ? removeFromVault(id) : removeFromPortfolio(id));
  if (holdsId(wishlist, id)) store.dispatch(removeArtworkFromWishlist(id));
  tellGone('artwork', id);
}

async function remove(artwork: Artwork, whenDeleted: () => void) {
  const message = await deleteArtwork(artwork.id);
  const texts = translate('alerts');
  if (message?.type === 'info') {
    forget(artwork);
    whenDeleted();
    showShortToast(message.text);
  } else if (message?.type === 'error' && message.text.includes('edition was already sold')) {
    systemAlert(texts.deleteArtwork, texts.artworkDeleteErrorMessage);
  } else {
    showShortToast(texts.someErrorHappened);
  }
}

/**
 * Deletes the user's own work after a confirmation. `whenDeleted` runs after the work has left all lists in the
 * store.
 */
export function askToDeleteArtwork(artwork: Artwork, whenDeleted: () => void) {
  const { deleteArtwork: title, questionDeleteArtwork } = translate('alerts');
  systemAlert(`${title} ${artwork.title}`, questionDeleteArtwork, [
    { text: translate('buttons').cancel, style: 'cancel' },
    {
      text: translate('buttons').delete,
      style: 'destructive',
      onPress: () => void remove(artwork, whenDeleted),
    },
  ]);
}
