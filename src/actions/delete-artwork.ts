/*
 * Asks before deleting a work, sends the deletion only once it is confirmed, and acts on the type
 * of the message that comes back.
 */
import { deleteArtwork } from '@/api/editing';
import type { Artwork } from '@/models/artwork';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { forgetArtwork } from '@/store/forget-artwork';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

async function remove({ id }: Artwork, whenDeleted: () => void) {
  const message = await deleteArtwork(id);
  const texts = translate('alerts');
  // A deletion that worked is recognised by the type "info" here, not "success".
  if (message?.type === 'info') {
    // Has to come before whenDeleted, which may rely on the store no longer holding the work.
    store.dispatch(forgetArtwork(id));
    whenDeleted();
    showShortToast(message.text);
  } else if (message?.type === 'error' && message.text.includes('edition was already sold')) {
    systemAlert(texts.deleteArtwork, texts.artworkDeleteErrorMessage);
  } else {
    // Also reached without any message: the store then keeps the work and whenDeleted doesn't run.
    showShortToast(texts.someErrorHappened);
  }
}

/** Deletes one's own work after asking. No list of the store holds it any more when `whenDeleted` runs. */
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
