import { isNewlyHeld, readOrdered } from '@/actions/orders/holding';
import { mayBePaid } from '@/actions/orders/pay-order';
import { getArtworkData } from '@/api/content';
import { getUserBalance } from '@/api/credits';
import { logBuyArtwork } from '@/messaging/analytics/content-events';
import { LEAVE_ORIGINS } from '@/messaging/analytics/names';
import type { ArtworkPayload } from '@/models/artwork-payload';
import { showShortToast } from '@/platform/short-toast';
import { isStoreAvailable } from '@/platform/store-purchases';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import { amountDue, atPrice, shortfall } from '@/view-models/amount-due';
import type { ArtworkActionEntry } from '@/view-models/artwork-actions';

import type { OfferPlace } from './offer-place';
import { paramsOf } from './offer-buttons';

const asText = (value: unknown) => (value === undefined || value === null ? undefined : String(value));

/** A private link sends its terms as JSON; a catalogue's offer to lend is itself the terms. */
function termsOf(entry: ArtworkActionEntry) {
  const { parameters } = paramsOf(entry);
  if (typeof parameters === 'string') return parameters;
  if (parameters) return JSON.stringify(parameters);
  return entry.id === 'borrow' ? JSON.stringify(entry.params) : undefined;
}

/** Buys or rents the work, with the app's credits or on the service's payment page. */
export async function order(place: OfferPlace, entry: ArtworkActionEntry, actionType: 'buy' | 'rent') {
  const { opened, setLeaveOrigin, here } = place;
  const { channel, from } = opened;
  const isPurchase = actionType === 'buy';
  const actionParameters = termsOf(entry);
  let { artwork } = place;

  // Not for a private link with a price of its own: it may sell a hidden work, which only the link can read.
  if (isStoreAvailable() && isPurchase && !amountDue({ artwork, actionType, actionParameters })) {
    const priced = await getArtworkData(artwork.id, channel?.id, true);
    if (!priced) return showShortToast(translate('alerts').someErrorHappened);
    // As it was on the page: the order has to notice that the work was bought elsewhere since.
    artwork = { ...priced, is_purchased: artwork.is_purchased };
  }
  if (isPurchase) logBuyArtwork(artwork, opened.origin);
  if (artwork.currency !== 'USD') {
    const { currencyTitle, currencyNotSupported } = translate('alerts');
    if (here()) systemAlert(currencyTitle, currencyNotSupported);
    return;
  }

  const { isArtworkTransfer, publishUniqueSeq, password } = paramsOf(entry);
  const asOpened: ArtworkPayload = {
    artwork,
    actionType,
    channelId: channel?.id,
    publishUniqueSeq: asText(publishUniqueSeq),
    password: asText(password),
    actionParameters,
  };
  // Whether it was paid for already. The payment page doesn't check that; orders with credits do.
  const isPaid = !isStoreAvailable() && isNewlyHeld(asOpened, (await readOrdered(asOpened)).isHeld);
  const [artworkPayload, missing] = isStoreAvailable() ? await checkCredits(asOpened) : [asOpened, 0];
  const way = here();
  if (!way) return;
  if (isPaid) return way.navigate('PaymentSuccess', { artworkPayload });

  setLeaveOrigin(isPurchase ? LEAVE_ORIGINS.BUY_ARTWORK : LEAVE_ORIGINS.BORROW_ARTWORK);
  const isFromMyArea = isPurchase && from === translate('screensNames').myArea;
  if (isFromMyArea || isArtworkTransfer) way.back();
  if (!isStoreAvailable()) {
    way.navigate('Payment', { artworkPayload, type: isPurchase ? 'artwork' : 'rent' });
  } else if (missing) {
    way.navigate('NoCredits', { artworkPayload, suggestedAmount: missing });
  } else {
    way.navigate('CompleteOrder', { artworkPayload });
  }
}

/**
 * The order with the present price, which the service will charge, and how many credits are missing for it. What can't
 * be read stays as it is, or counts as enough: the order checks it again.
 */
async function checkCredits(payload: ArtworkPayload): Promise<[ArtworkPayload, number]> {
  if (await mayBePaid(payload)) return [payload, 0];
  // The terms of a link or catalogue have a price of their own.
  const ordered = payload.actionParameters ? undefined : readOrdered(payload);
  const [now, balance] = await Promise.all([ordered, getUserBalance()]);
  const present = atPrice(payload, now?.price);
  return [present, balance === undefined ? 0 : shortfall(present, balance)];
}
