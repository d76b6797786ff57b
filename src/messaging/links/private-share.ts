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
import { NavigationService } from '@/routes/navigation-service';
import type { RouteName } from '@/routes/route-names';
import { translate } from '@/strings/translate';

import { channelRoute } from './channel-route';

/** Of a work, with its id, or of a channel, with its name in the address. */
interface PrivateShare {
  code: string;
  artworkId?: string;
  /** What the person may do with the work. */
  actionId?: string;
  channelUrlName?: string;
}

/** The shared page, once the service has handed it out; nothing when it doesn't. */
async function getSharedPage(share: PrivateShare, actions: TransferPresetAction[], password?: string) {
  const { code, artworkId, channelUrlName = '' } = share;
  if (artworkId) {
    const data = await getArtworkDataFromTransfer(artworkId, code, password);
    return data && { route: 'Artwork' as RouteName, data, actionParameters: actions };
  }
  const data = await getChannelDataFromTransfer(channelUrlName, code, password);
  return data && { route: channelRoute(data), data, actionParameters: actions[0] };
}

/** A link that one person sent to another. It opens above the person's own area, where accepted works go. */
export async function openPrivateShare(share: PrivateShare, link: string, isSignedIn: boolean) {
  const { code, artworkId, actionId, channelUrlName } = share;
  const isActive = await isPublishActive(code, artworkId, channelUrlName);
  if (isActive === 'error') {
    const { DEEP_LINK_HANDLER_TRANSFER_AW, DEEP_LINK_HANDLER_CHANNEL } = ALERT_CONTEXTS;
    return showSomeErrorHappenedAlert(artworkId ? DEEP_LINK_HANDLER_TRANSFER_AW : DEEP_LINK_HANDLER_CHANNEL);
  }
  const { message, linkIsNoLongerValid } = translate('alerts');
  if (!isActive) return systemAlert(message, linkIsNoLongerValid);

  if (isSignedIn) NavigationService.navigateWithDeeplink('MyAreaTabs', { from: 'transfer' });
  const isPassword = await isPasswordRequiredForPublish(code);
  if (isPassword === 'error') return showSomeErrorHappenedAlert();

  const password = (await getItem('transferPassword')) ?? undefined;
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
  const page = { from: translate('buttons').back, url: link };
  const actions = await getEntityPresetActions(artworkId, code, password, channelUrlName);
  if ((isPassword && !password) || (actions && !Array.isArray(actions))) {
    return NavigationService.pushWithDeeplink('TransferPassword', { transferParams, ...page });
  }
  if (!actions) return;
  const shared = await getSharedPage(share, actions, password);
  if (!shared) return;
  const { route, data, actionParameters } = shared;
  NavigationService.pushWithDeeplink(route, {
    data,
    transferParams: { ...transferParams, actionParameters },
    ...page,
  });
}
