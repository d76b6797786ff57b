/** Giving back works of others. Each asks for confirmation. */
import { toggleAcceptedArtwork, toggleArtworkConsignee } from '@/api/transfers';
import { showShortToast } from '@/platform/short-toast';
import { isAnyPageHeld } from '@/routes/held-pages';
import { removeFromConsigned, removeFromTransferred } from '@/store/my-area';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import type { ArtworkActionEntry } from '@/view-models/artwork-actions';

import { hold, type OfferPlace, sayItFailed } from './offer-place';

export interface Question {
  title: string;
  text: string;
  /**
   * Label of the button that goes ahead with the action.
   */
  confirm: string;
}

/**
 * Each of these has a question below; all but 'removeConsign' also have an entry in `KINDS` and go
 * through `giveBack`.
 */
export type HeldAction = 'discard' | 'endLoan' | 'endBorrow' | 'removeConsign';

/**
 * Builds all four questions and picks one by its id, so the texts are those that `translate` gives
 * at the moment of asking.
 */
export function questionFor(id: HeldAction): Question {
  const alerts = translate('alerts');
  const buttons = translate('buttons');
  return {
    discard: { title: alerts.discardArtwork, text: alerts.questionDiscardArtwork, confirm: buttons.ok },
    endLoan: { title: buttons.endLoan, text: alerts.questionEndLoanArtwork, confirm: buttons.endLoan },
    endBorrow: { title: buttons.endRent, text: alerts.questionEndRentArtwork, confirm: buttons.endRent },
    removeConsign: {
      title: alerts.removeConsign,
      text: alerts.questionRemoveConsignArtwork,
      confirm: buttons.remove,
    },
  }[id];
}

/** The service's name for each kind, and the flag on the works' records. */
const KINDS = {
  discard: { kind: '', holding: 'is_accepted' },
  endLoan: { kind: 'loan', holding: 'is_loaned' },
  endBorrow: { kind: 'rent', holding: 'is_rented' },
} as const;

/**
 * Ends the user's hold on a shared, lent or rented work. The work leaves the store's list only
 * once `hold` reports success, and where the app goes next depends on whether the page is still
 * there and whether another is held.
 */
export async function giveBack(place: OfferPlace, entry: ArtworkActionEntry, id: keyof typeof KINDS) {
  const { artwork } = place;
  // Only loans and rents send terms, and only if the entry has them as a string; a discard sends
  // none.
  const terms = id !== 'discard' && typeof entry.params === 'string' ? entry.params : undefined;
  const { kind, holding } = KINDS[id];
  // The same call as for accepting, so the direction isn't in its arguments. `hold` is therefore
  // told to expect false.
  const toggle = () => toggleAcceptedArtwork(artwork.id, '', '', kind, terms);
  // "End Borrow" is also offered for loans.
  const isLoan = id === 'endBorrow' && !artwork.is_rented;
  // For 'endBorrow' on a work that isn't rented, the flag watched is `is_loaned`; in the other
  // cases it is the one in `KINDS`.
  if (!(await hold(place, isLoan ? 'is_loaned' : holding, false, toggle))) return sayItFailed(place);
  store.dispatch(removeFromTransferred(artwork.id));
  if (!place.here() || isAnyPageHeld()) {
    showShortToast(translate('toastMessages').successfullyRemoved);
    // The page is reloaded only if it is still there, since it would go on showing the work as
    // held. `void` ends the function without waiting for the reload.
    return void (place.here() && place.reload());
  }
  showShortToast(translate('alerts').successfullyRemovedTransfer);
  place.here()?.navigate('MyAreaTabs', { from: 'transfer' });
}

/**
 * Sends nothing but the work's id. After success it goes one page back, if `here()` still gives
 * something to navigate with.
 */
export async function removeConsignment(place: OfferPlace) {
  const { artwork, here } = place;
  const isGiven = await hold(place, 'is_consignee', false, () => toggleArtworkConsignee(artwork.id));
  if (!isGiven) return sayItFailed(place);
  store.dispatch(removeFromConsigned(artwork.id));
  showShortToast(translate('alerts').successfullyRemovedTransfer);
  here()?.back();
}
