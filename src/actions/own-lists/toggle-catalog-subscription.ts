import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { holdsId } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { isAnyPageHeld } from '@/routes/held-pages';
import { rememberPlace } from '@/routes/place';
import { subscribeToCatalog, unsubscribeFromCatalog } from '@/store/my-area';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import {
  askToRemove,
  changeOnce,
  isConfirmed,
  isHiddenFromViewer,
  sendSubscription,
  type SubscriptionOptions,
} from './channel-subscription';

interface CatalogSubscriptionOptions extends SubscriptionOptions {
  /** Called in place of the toast if the user is still on the page. */
  onAdded?: () => void;
}

/** Phones can't show an alert while a sheet is closing. */
const SHEET_CLOSING_MS = 100;

function sayItFailed(text?: string) {
  const { oops, someErrorHappened } = translate('alerts');
  setTimeout(
    () => systemAlert(oops, text || someErrorHappened, [{ text: translate('buttons').ok }]),
    SHEET_CLOSING_MS,
  );
}

async function add(catalog: Channel, { transfer, setLeaveOrigin, onAdded }: CatalogSubscriptionOptions) {
  const here = rememberPlace();
  const reply = await sendSubscription(catalog, 'subscribe', transfer);
  if (!isConfirmed(reply)) return sayItFailed(reply?.message?.text);
  store.dispatch(subscribeToCatalog(catalog));
  const sayItIsAdded = () => showShortToast(`${translate('modal').congratsCatalogAddStart}${catalog.name}”.`);
  if (!here() || (transfer && isAnyPageHeld())) return sayItIsAdded();
  setLeaveOrigin?.();
  if (transfer) here()?.navigate('MyCatalogs', { selectFilterByKey: 'subscribedCatalogs' });
  (onAdded ?? sayItIsAdded)();
}

async function remove(catalog: Channel, { transfer, setLeaveOrigin }: CatalogSubscriptionOptions) {
  const here = rememberPlace();
  const reply = await sendSubscription(catalog, 'unsubscribe', transfer);
  if (!isConfirmed(reply)) return sayItFailed(reply?.message?.text);
  store.dispatch(unsubscribeFromCatalog(catalog.id));
  if (!transfer || !here() || isAnyPageHeld())
    return showShortToast(translate('alerts').successfullyRemoveCatalog);
  setLeaveOrigin?.();
  here()?.navigate('MyAreaTabs');
}

/** Adds a catalogue to the user's own, or removes it. */
export async function toggleCatalogSubscription(catalog: Channel, options: CatalogSubscriptionOptions = {}) {
  const { transfer, isUserAuthorized = true } = options;
  if (!isUserAuthorized) return showNeedToLoginAlert();

  await changeOnce(catalog.id, async () => {
    const isAdded = holdsId(store.getState().myArea.subscribedCatalogs, catalog.id);
    if (isAdded) {
      const removeIt = () => remove(catalog, options);
      if (!transfer && !isHiddenFromViewer(catalog)) return removeIt();
      const { removeCatalog, questionUnsubscribeCatalog } = translate('alerts');
      return askToRemove(catalog, removeCatalog, questionUnsubscribeCatalog, removeIt, options.run);
    }
    if (transfer || catalog.visible) return add(catalog, options);
    systemAlert(translate('alerts').oops, translate('alerts').artcastIsHidden);
  });
}
