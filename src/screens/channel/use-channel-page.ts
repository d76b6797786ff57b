import { editChannel, transferChannel } from '@/actions/own-lists/manage-channel';
import { askToDeleteChannel } from '@/actions/own-lists/delete-channel';
import { useChannelView, useIsSubscribed } from '@/hooks/use-channel-view';
import { usePageVisit } from '@/hooks/use-page-visit';
import { usePlace } from '@/hooks/use-place';
import { logViewArtcastInfo, logViewCatalogInfo } from '@/messaging/analytics/info-page-events';
import { ANALYTICS_EVENTS, EDIT_ORIGINS } from '@/messaging/analytics/names';
import { getACAnalyticsPayload, getCTAnalyticsPayload } from '@/messaging/analytics/payloads';
import { allowsDeletion, isOwnChannelsContext } from '@/models/app-contexts';

import { useChannel } from './use-channel';

/** The analytics of each kind. Over private links, only these arrivals count as a visit, as they always have. */
const VISITS = {
  AC: {
    logView: logViewArtcastInfo,
    leaveEvent: ANALYTICS_EVENTS.LEAVE_ARTCAST_INFO,
    describe: getACAnalyticsPayload,
    countedOfPrivateLinks: ['app'],
  },
  CT: {
    logView: logViewCatalogInfo,
    leaveEvent: ANALYTICS_EVENTS.LEAVE_CATALOG_INFO,
    describe: getCTAnalyticsPayload,
    countedOfPrivateLinks: ['page', 'app'],
  },
} as const;

/** The state and the actions that the pages of artcasts and catalogues share. */
export function useChannelPage() {
  const page = useChannel();
  const { channel, context, isLoaded, origin, transferParams } = page;
  const view = useChannelView(channel, false, context);
  const isSubscribed = useIsSubscribed(channel.id);

  const { logView, leaveEvent, describe, countedOfPrivateLinks } = VISITS[channel.type];
  const setLeaveOrigin = usePageVisit({
    logView: (visitOrigin) => logView(channel, visitOrigin),
    leaveEvent,
    describe: () => describe(channel),
    origin,
    countedWays: transferParams && countedOfPrivateLinks,
  });

  const { here } = usePlace();
  const askToDelete = () =>
    askToDeleteChannel(channel, () => {
      setLeaveOrigin();
      here()?.navigate(channel.type === 'AC' ? 'MyPlaylists' : 'MyCatalogs', { action: 'update' });
    });
  const departure = { context, setLeaveOrigin };
  const ownTools = view.isOwner &&
    isLoaded &&
    isOwnChannelsContext(context) && {
      onEdit: () => editChannel(channel, EDIT_ORIGINS.INFO_PAGE_CTA, departure),
      onTransfer: () => transferChannel(channel, departure),
      onDelete: allowsDeletion(context) ? askToDelete : undefined,
    };

  const [action] = [transferParams?.actionParameters].flat();
  return {
    ...page,
    view,
    isSubscribed,
    setLeaveOrigin,
    ownTools: ownTools || undefined,
    isTransfer: Boolean(transferParams),
    /** Opened over a private link that only allows viewing. */
    isPreview: action?.name === 'sendPreview',
  };
}

export type ChannelPageState = ReturnType<typeof useChannelPage>;
