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
import { type ArtworkActionEntry, readJson } from '@/view-models/artwork-actions';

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
  // The service may hide the currency together with the price: a link or catalogue then still names its own.
  const currency = artwork.currency || readJson(actionParameters ?? '')?.currency;
  if (currency !== 'USD') {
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
  const { artworkPayload, isPaid, isOffSale, missing } = await lookAgain(asOpened);
  const way = here();
  if (!way) return;
  if (isOffSale && !isPaid) return systemAlert(translate('alerts').noLongerForSale);

  setLeaveOrigin(isPurchase ? LEAVE_ORIGINS.BUY_ARTWORK : LEAVE_ORIGINS.BORROW_ARTWORK);
  const isFromMyArea = isPurchase && from === translate('screensNames').myArea;
  if (isFromMyArea || isArtworkTransfer) way.back();
  if (isPaid) {
    way.navigate('PaymentSuccess', { artworkPayload });
  } else if (!isStoreAvailable()) {
    way.navigate('Payment', { artworkPayload, type: isPurchase ? 'artwork' : 'rent' });
  } else if (missing) {
    way.navigate('NoCredits', { artworkPayload, suggestedAmount: missing });
  } else {
    way.navigate('CompleteOrder', { artworkPayload });
  }
}

/**
 * The order with the present price, which the service will charge; whether it was paid for since the page was loaded, as
 * on another device; whether it is off sale; and how many credits are missing. What can't be read stays as it is, or
 * counts as enough: the order checks it again.
 */
async function lookAgain(payload: ArtworkPayload) {
  const usesCredits = isStoreAvailable();
  // The order's own page settles a payment that still runs or was never answered.
  if (usesCredits && (await mayBePaid(payload))) {
    return { artworkPayload: payload, isPaid: false, missing: 0 };
  }
  const balanceRead = usesCredits ? getUserBalance() : undefined;
  const [now, balance] = await Promise.all([readOrdered(payload), balanceRead]);
  const artworkPayload = atPrice(payload, now.price);
  return {
    artworkPayload,
    isPaid: isNewlyHeld(payload, now.isHeld),
    isOffSale: now.isOffSale,
    missing: balance === undefined ? 0 : shortfall(artworkPayload, balance),
  };
}
