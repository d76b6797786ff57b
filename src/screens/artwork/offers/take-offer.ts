import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import type { ArtworkActionEntry, ArtworkActionId } from '@/view-models/artwork-actions';

import { acceptConsignment, acceptOwnership, acceptShared, addFree } from './accept';
import { giveBack, type HeldAction, questionFor, removeConsignment } from './give-back';
import type { OfferPlace } from './offer-place';
import { order } from './order';

type Take = (place: OfferPlace, entry: ArtworkActionEntry) => Promise<unknown>;

const TAKE: Partial<Record<ArtworkActionId, Take>> = {
  accept: acceptShared,
  loan: acceptShared,
  add: addFree,
  buy: (place, entry) => order(place, entry, 'buy'),
  rent: (place, entry) => order(place, entry, 'rent'),
  borrow: (place, entry) => order(place, entry, 'rent'),
  consign: acceptConsignment,
  transferOwnership: acceptOwnership,
  discard: (place, entry) => giveBack(place, entry, 'discard'),
  endLoan: (place, entry) => giveBack(place, entry, 'endLoan'),
  endBorrow: (place, entry) => giveBack(place, entry, 'endBorrow'),
  removeConsign: removeConsignment,
};

const ASKS: readonly ArtworkActionId[] = [
  'discard',
  'endLoan',
  'endBorrow',
  'removeConsign',
] satisfies HeldAction[];
const asks = (id: ArtworkActionId): id is HeldAction => ASKS.includes(id);

function confirmed(id: HeldAction): Promise<boolean> {
  const { title, text, confirm } = questionFor(id);
  return new Promise((resolve) =>
    systemAlert(title, text, [
      { text: translate('buttons').cancel, style: 'cancel', onPress: () => resolve(false) },
      { text: confirm, onPress: () => resolve(true) },
    ]),
  );
}

/** Carries out an offer; resolves when it is done, refused or declined. */
export async function takeOffer(place: OfferPlace, entry: ArtworkActionEntry) {
  if (asks(entry.id) && !(await confirmed(entry.id))) return;
  await TAKE[entry.id]?.(place, entry);
}
