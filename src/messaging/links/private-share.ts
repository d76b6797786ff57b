import { ALERT_CONTEXTS } from '@/alerts/alert-contexts';
import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import {
  getArtworkDataFromTransfer,
  getChannelDataFromTransfer,
  getEntityPresetActions,
  isPasswordRequiredForPublish,
  isPublishActive,
} from '@/api/transfers';
import type { TransferParams, TransferPresetAction } from '@/models/transfer';
import { getItem } from '@/platform/storage';
import { systemAlert } from '@/platform/system-alert';
import { isAnyPageHeld } from '@/routes/held-pages';
import { fromAnywhere } from '@/routes/place';
import { translate } from '@/strings/translate';

import { channelRoute } from './channel-route';
import { watchLink } from './followed';

/** Has an `artworkId` when a work is shared, a `channelUrlName` when a channel is. */
interface PrivateShare {
  code: string;
  artworkId?: string;
  /** What the person may do with the work. */
  actionId?: string;
  channelUrlName?: string;
}

/** The page of the shared content; undefined when the service refuses it. */
export async function getSharedPage(transferParams: TransferParams, actions: TransferPresetAction[]) {
  const { transferArtworkID, channelUrlName = '', publishUniqueSeq, password } = transferParams;
  if (transferArtworkID) {
    const data = await getArtworkDataFromTransfer(transferArtworkID, publishUniqueSeq, password);
    const opened = { ...transferParams, actionParameters: actions };
    return data && { route: 'Artwork' as const, params: { data, transferParams: opened } };
  }
  const data = await getChannelDataFromTransfer(channelUrlName, publishUniqueSeq, password);
  const opened = { ...transferParams, actionParameters: actions[0] };
  return data && { route: channelRoute(data), params: { data, transferParams: opened } };
}

/** Shows an alert that the link can't be opened, with the service's reason if there is one. */
export const sayLinkIsRefused = (reason = '') =>
  systemAlert(translate('alerts').sharedLinkError, `${translate('alerts').tranferWrongPassword} ${reason}`, [
    { text: translate('buttons').ok },
  ]);

/** Opens a link that one person sent to another, on top of My Area, where accepted works go. */
export async function openPrivateShare(share: PrivateShare, link: string, isSignedIn: boolean) {
  const { code, artworkId, actionId, channelUrlName } = share;
  const isOver = watchLink();
  const page = { from: translate('buttons').back, url: link };
  const isActive = await isPublishActive(code, artworkId, channelUrlName);
  if (isOver()) return;
  if (isActive === 'error') {
    const { DEEP_LINK_HANDLER_TRANSFER_AW, DEEP_LINK_HANDLER_CHANNEL } = ALERT_CONTEXTS;
    return showSomeErrorHappenedAlert(artworkId ? DEEP_LINK_HANDLER_TRANSFER_AW : DEEP_LINK_HANDLER_CHANNEL);
  }
  const { message, linkIsNoLongerValid } = translate('alerts');
  if (!isActive) return systemAlert(message, linkIsNoLongerValid);

  if (isSignedIn && !isAnyPageHeld()) fromAnywhere.navigateWithDeeplink('MyAreaTabs', { from: 'transfer' });
  const isPassword = await isPasswordRequiredForPublish(code);
  if (isOver()) return;
  if (isPassword === 'error') return showSomeErrorHappenedAlert();

  // The stored password may belong to another link. Links without a password refuse any, so none is sent there.
  const password = isPassword ? ((await getItem('transferPassword')) ?? undefined) : undefined;
  const transferParams: TransferParams = {
    type: artworkId ? 'artworkTransfer' : 'channelTransfer',
    transferArtworkID: artworkId,
    channelUrlName,
    publishUniqueSeq: code,
    isPassword,
    password,
    actionId,
    isActive,
  };
  const askForPassword = () => fromAnywhere.pushWithDeeplink('TransferPassword', { transferParams, ...page });
  if (isPassword && !password) return askForPassword();

  const actions = await getEntityPresetActions(artworkId, code, password, channelUrlName);
  if (isOver()) return;
  if (!actions) return showSomeErrorHappenedAlert();
  if (!Array.isArray(actions)) {
    return isPassword ? askForPassword() : sayLinkIsRefused(actions.message?.text);
  }
  const shared = await getSharedPage(transferParams, actions);
  if (isOver()) return;
  if (!shared) return showSomeErrorHappenedAlert();
  fromAnywhere.pushWithDeeplink(shared.route, { ...shared.params, ...page });
}
