import { showAlert, showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { showOrderToast } from '@/alerts/toast-presets';
import type { ArtworkPayload } from '@/models/artwork-payload';
import { closeRoutes } from '@/routes/close-routes';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { amountDue, shortfall } from '@/view-models/amount-due';

import { creditsTurn } from '../timing/in-turn';
import { chargeOnce, type OrderOutcome } from './charge-once';
import { findOpenCharge } from './open-charges';
import { sayOrderEnded } from './order-ends';
import { takeIntoVault } from './take-into-vault';

const getBuyer = () => store.getState().userData.id;
const orderOf = ({ artwork, actionType }: ArtworkPayload) => `${getBuyer()} ${actionType} ${artwork.id}`;

const ORDER_SCREENS = ['CompleteOrder', 'NoCredits', 'GetCredits', 'ReviewOrder', 'PurchaseStatus'];

const belongsTo =
  ({ artwork, actionType }: ArtworkPayload) =>
  (name: string, params?: unknown) => {
    const { artworkPayload } = (params ?? {}) as { artworkPayload?: ArtworkPayload };
    return (
      ORDER_SCREENS.includes(name) &&
      artworkPayload?.artwork.id === artwork.id &&
      artworkPayload.actionType === actionType
    );
  };

/** Shows the outcome: on the order's own screens with a screen or an alert, elsewhere with a toast. */
function tell(artworkPayload: ArtworkPayload, outcome: OrderOutcome) {
  const isOfOrder = belongsTo(artworkPayload);
  const route = NavigationService.getCurrentRoute();
  const isInFront = Boolean(route && isOfOrder(route.routeName, route.params));

  if (outcome === 'paid') {
    if (isInFront) {
      NavigationService.pushForce('PaymentSuccess', { artworkPayload });
    } else {
      takeIntoVault(artworkPayload);
      showOrderToast(artworkPayload, outcome);
    }
    // Removes the paid order's screens from the history.
    return closeRoutes(({ name, params }) => isOfOrder(name, params));
  }
  if (!isInFront) {
    if (outcome === 'short') return;
    const isUnpaid = typeof outcome === 'object' || outcome === 'offSale';
    return showOrderToast(artworkPayload, isUnpaid ? 'refused' : outcome);
  }
  if (outcome === 'offSale') {
    closeRoutes(({ name, params }) => isOfOrder(name, params));
    const { pleaseNote, noLongerForSale } = translate('alerts');
    return showAlert(pleaseNote, noLongerForSale, [{ text: translate('buttons').ok }]);
  }
  if (typeof outcome === 'object') {
    const { dearer } = outcome;
    NavigationService.navigate('CompleteOrder', { artworkPayload: dearer });
    const price = `${translate('transfer').price}: $${amountDue(dearer)}`;
    return showAlert(translate('alerts').pleaseNote, price, [{ text: translate('buttons').ok }]);
  }
  if (outcome === 'short') {
    const suggestedAmount = shortfall(artworkPayload, store.getState().userData.credits_balance);
    return NavigationService.navigate('NoCredits', { artworkPayload, suggestedAmount });
  }
  if (outcome === 'refused') return void showSomeErrorHappenedAlert();
  showAlert(translate('alerts').pleaseNote, translate('credits').unconfirmedPayment, [
    { text: translate('buttons').ok },
  ]);
}

/** Running payments. They continue after their screen has closed. */
const running = new Map<string, Promise<void>>();

async function pay(order: string, payload: ArtworkPayload) {
  const buyer = getBuyer();
  const outcome = await creditsTurn.write(() => chargeOnce(order, buyer, payload));
  if (getBuyer() === buyer) tell(payload, outcome);
}

/** Pays with credits and shows the outcome. Calls for the same order share one charge. */
export function payOrder(payload: ArtworkPayload): Promise<void> {
  const order = orderOf(payload);
  const payment =
    running.get(order) ??
    pay(order, payload).finally(() => {
      running.delete(order);
      sayOrderEnded();
    });
  running.set(order, payment);
  return payment;
}

export const findRunningPayment = (payload: ArtworkPayload) => running.get(orderOf(payload));

/** Whether the order may already be paid: missing credits can be the result of this very payment. */
export async function mayBePaid(payload: ArtworkPayload): Promise<boolean> {
  return Boolean(findRunningPayment(payload) ?? (await findOpenCharge(orderOf(payload))));
}
