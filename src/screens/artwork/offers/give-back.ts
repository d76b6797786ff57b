/** The ends of what people hold of others. Each asks first. */
import { toggleAcceptedArtwork, toggleArtworkConsignee } from '@/api/transfers';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { removeFromConsigned, removeFromTransferred } from '@/store/my-area';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import type { ArtworkActionEntry } from '@/view-models/artwork-actions';

import { type OfferPlace, sayItFailed } from './offer-place';

export interface Question {
  title: string;
  text: string;
  confirm: string;
}

export type HeldAction = 'discard' | 'endLoan' | 'endBorrow' | 'removeConsign';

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

/** As the service knows them. */
const KINDS = { discard: '', endLoan: 'loan', endBorrow: 'rent' };

export async function giveBack(place: OfferPlace, entry: ArtworkActionEntry, id: keyof typeof KINDS) {
  const { artwork } = place;
  const terms = id !== 'discard' && typeof entry.params === 'string' ? entry.params : undefined;
  const reply = await toggleAcceptedArtwork(artwork.id, '', '', KINDS[id], terms);
  if (reply?.new_value !== false) return sayItFailed(place);
  store.dispatch(removeFromTransferred(artwork.id));
  showShortToast(translate('alerts').successfullyRemovedTransfer);
  if (place.isInFront()) NavigationService.navigate('MyAreaTabs', { from: 'transfer' });
}

export async function removeConsignment(place: OfferPlace) {
  const { artwork, close, isInFront } = place;
  const reply = await toggleArtworkConsignee(artwork.id);
  if (reply?.new_value !== false) return sayItFailed(place);
  store.dispatch(removeFromConsigned(artwork.id));
  showShortToast(translate('alerts').successfullyRemovedTransfer);
  if (isInFront()) close();
}
