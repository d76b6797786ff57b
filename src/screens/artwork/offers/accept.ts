/** Accepting works without a payment: shared, lent, consigned, transferred or free ones. */
import { addToOwnList } from '@/actions/own-lists/add-to-own-list';
import { getArtworkData } from '@/api/content';
import { addArtwork } from '@/api/editing';
import { isAccepted } from '@/api/reply';
import {
  isPublishActive,
  toggleAcceptedArtwork,
  toggleArtworkConsignee,
  toggleTransferOwnership,
} from '@/api/transfers';
import type { Artwork } from '@/models/artwork';
import { ARTWORK_KEYS_TO_CONTENT } from '@/models/artwork-codes';
import { forgetLaunchLink } from '@/platform/links';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { holdsId } from '@/models/by-id';
import { isAnyPageHeld } from '@/routes/held-pages';
import type { RouteName } from '@/routes/route-names';
import { removeArtworkFromWishlist } from '@/store/my-area';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import type { ArtworkActionEntry } from '@/view-models/artwork-actions';

import { paramsOf } from './offer-buttons';
import { hold, type OfferPlace, sayItFailed } from './offer-place';

/**
 * The entry's parameters are untyped. Anything but a string, such as a number or null, becomes
 * undefined and is sent as an absent argument.
 */
const text = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Opens the user's own list that the work is in now, unless that would close a changed form or an upload. */
function goToOwnList(
  { setLeaveOrigin, here, reload }: OfferPlace,
  route: RouteName,
  selectFilterByKey: string,
  news: string,
) {
  // People can return to this page, which would offer the work again.
  void reload();
  // The news would say that the app goes there.
  if (!here() || isAnyPageHeld()) return showShortToast(translate('alerts').successfullyAdded);
  showShortToast(news);
  setLeaveOrigin(null);
  // The key of the list that the work was just added to travels with the route. `here()` is asked
  // again, and `?.` skips the move if it gives nothing by now.
  here()?.navigate(route, { from: 'transfer', selectFilterByKey });
}

/**
 * The toggle runs inside `hold`, which is given the flag to watch and the value it should reach.
 * Only when that succeeds is the work put in the user's own list and the app sent there; a failure
 * leaves the lists untouched.
 */
export async function acceptShared(place: OfferPlace, entry: ArtworkActionEntry) {
  const { artwork, opened } = place;
  const { name, parameters } = paramsOf(entry);
  // Values in `transferParams` come first: its `transferArtworkID` replaces the work's own id.
  // Without them the call gets `artwork.id`, an empty sequence and no password.
  const { transferArtworkID, publishUniqueSeq = '', password } = opened.transferParams ?? {};
  // The name 'loan' is tracked by `is_loaned`, and any other name by `is_accepted`.
  const isTaken = await hold(place, name === 'loan' ? 'is_loaned' : 'is_accepted', true, () =>
    toggleAcceptedArtwork(
      transferArtworkID ?? artwork.id,
      publishUniqueSeq,
      password,
      text(name),
      text(parameters),
    ),
  );
  if (!isTaken) return sayItFailed(place);
  addToOwnList('transferredArtworks', { ...artwork, is_accepted: true });
  const { successfullyAcceptTransfer } = translate('alerts');
  goToOwnList(place, 'MyVault', ARTWORK_KEYS_TO_CONTENT.TRANSFERRED_ARTWORKS, successfullyAcceptTransfer);
}

/** After a lost reply: an accepted transfer has used up its link, and the work is the user's. */
const wasHandedOver = async (id: Artwork['id'], code: string) =>
  (await isPublishActive(code, id)) === false && Boolean((await getArtworkData(id))?.is_purchased);

export async function acceptOwnership(place: OfferPlace, entry: ArtworkActionEntry) {
  const { artwork } = place;
  const texts = translate('alerts');
  // The owner is told so and nothing is sent. The flag is the one in `place`, not fetched again.
  if (artwork.is_purchased) {
    return systemAlert(texts.acceptArtworkEdition, texts.alreadyOwnArtwork, [
      { text: translate('buttons').ok },
    ]);
  }
  const { publishUniqueSeq, password, parameters } = paramsOf(entry);
  // Both the transfer and the check after a lost reply need this code, so it is made a string
  // once; a missing one becomes ''.
  const code = text(publishUniqueSeq) ?? '';
  // Not through `hold`: the work may be the user's by another edition, while this one still waits.
  const reply = await toggleTransferOwnership(artwork.id, code, text(password), text(parameters));
  // A successful reply may lack `new_value`.
  const isTaken = isAccepted(reply) ? reply?.new_value !== false : await wasHandedOver(artwork.id, code);
  // An accepted reply counts as taken unless its `new_value` is exactly false, so a missing value
  // passes. A reply that wasn't accepted counts only if `wasHandedOver` confirms the transfer.
  if (!isTaken) return sayItFailed(place);
  // Done only after success: a failed attempt has returned above and keeps the link for another
  // try.
  forgetLaunchLink();
  addToOwnList('purchasedArtworks', { ...artwork, is_purchased: true });
  const { PURCHASED_ARTWORKS } = ARTWORK_KEYS_TO_CONTENT;
  goToOwnList(place, 'MyVault', PURCHASED_ARTWORKS, texts.successfullyAcceptTransfer);
}

/**
 * Follows the same path as `acceptShared`, but watches `is_consignee`, takes all its arguments
 * from the entry and leads to the portfolio instead of the vault.
 */
export async function acceptConsignment(place: OfferPlace, entry: ArtworkActionEntry) {
  const { artwork } = place;
  const { actionId, actionParameters, password, publishUniqueSeq } = paramsOf(entry);
  const isTaken = await hold(place, 'is_consignee', true, () =>
    toggleArtworkConsignee(
      artwork.id,
      text(actionId),
      text(publishUniqueSeq),
      text(actionParameters),
      text(password),
    ),
  );
  if (!isTaken) return sayItFailed(place);
  addToOwnList('consigned', { ...artwork, is_consignee: true });
  const { successfullyConsignTransfer } = translate('alerts');
  goToOwnList(place, 'MyPortfolio', ARTWORK_KEYS_TO_CONTENT.CONSIGNED, successfullyConsignTransfer);
}

/**
 * Unlike the other acceptances, this one stays on the page and reloads it instead of going to a
 * list.
 */
export async function addFree(place: OfferPlace) {
  const { artwork, reload } = place;
  const { someErrorHappened, successfullyAdded } = translate('alerts');
  // Filled inside the callback, because the result of `hold` is used only as a yes or no. It
  // carries the service's own words to the success toast, with a general text if they are empty.
  let news = '';
  const isAdded = await hold(place, 'is_added', true, async () => {
    const { message } = (await addArtwork(artwork.id)) ?? {};
    news = message?.text ?? '';
    // Gives the reply the shape of a toggle's. Success becomes `new_value: true`; any other type
    // becomes undefined rather than false, so it doesn't claim a definite state.
    return { new_value: message?.type === 'success' || undefined };
  });
  if (!isAdded) return showShortToast(someErrorHappened);
  addToOwnList('collectedArtworks', { ...artwork, is_added: true });
  // Read after the request, so that a wishlist changed in the meantime is seen as it is now.
  const isSaved = holdsId(store.getState().myArea.wishlist, artwork.id);
  if (isSaved) store.dispatch(removeArtworkFromWishlist(artwork.id));
  showShortToast(news || successfullyAdded);
  // Awaited, so a caller that waits for this function stays busy until the reload ends.
  await reload();
}
