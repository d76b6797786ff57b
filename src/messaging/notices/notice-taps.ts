import { ALERT_CONTEXTS } from '@/alerts/alert-contexts';
import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { getArtworkData, getChannelData, getUserData } from '@/api/content';
import { getURL } from '@/environment/environment';
import { WEB_ORIGINS } from '@/environment/settings';
import { STORIES_PAGE } from '@/environment/web-links';
import type { Channel } from '@/models/channel';
import type { PushMessage } from '@/models/push-message';
import { setPushBadge, type RawMessage } from '@/platform/push';
import { getItem, setItem } from '@/platform/storage';
import { isAnyPageHeld } from '@/routes/held-pages';
import { fromAnywhere, isInAuthArea, isSigningIn } from '@/routes/place';
import type { RouteName } from '@/routes/route-names';
import { translate } from '@/strings/translate';

import { setAppOrigin } from '../analytics/app-origin';
import { APP_ORIGINS } from '../analytics/names';
import { hideVideo, PENDING_LINK } from '../links/deep-link-handler';
import { follow, watchLink } from '../links/followed';
import { readMessage } from '../push/read-message';
import { NOTIFICATION_CONTENT_TYPES as CONTENT, NOTIFICATION_TYPES as TYPE } from './notice-types';

const SITE_PAGE = `${WEB_ORIGINS.prod}/site`;

const SUPPORT_CHAT = 'intercom_sdk';

type Page = [route: RouteName, data: object];

/** Undefined when the content is gone or can't be loaded. */
async function getPage({ contentType, id = '', memberUrl = '' }: PushMessage): Promise<Page | undefined> {
  switch (contentType) {
    case CONTENT.ARTWORK: {
      const artwork = await getArtworkData(id);
      return artwork && ['Artwork', artwork];
    }
    case CONTENT.CATALOG:
    case CONTENT.ARTCAST: {
      const channel = await getChannelData(id);
      return channel && [contentType === CONTENT.CATALOG ? 'Catalog' : 'Devozor', channel];
    }
    case CONTENT.MEMBER: {
      const member = await getUserData(memberUrl);
      return member && ['Member', member];
    }
    default:
      return undefined;
  }
}

/** The link that opens the content after the sign-in. A channel's link needs its name, which the notice lacks. */
function getLink({ contentType, id, memberUrl }: PushMessage, data?: Partial<Channel>): string | undefined {
  const base = getURL();
  if (contentType === CONTENT.ARTWORK) return `${base}/artwork/${id}`;
  if (contentType === CONTENT.MEMBER) return `${base}/member/${memberUrl}`;
  return data?.url_name && `${base}/channel/${data.url_name}`;
}

async function openContent(message: PushMessage, isSignedIn: boolean, isOver: () => boolean) {
  const keepLink = async (link?: string) => {
    if (!isSignedIn && link) await setItem(PENDING_LINK, link).catch(() => undefined);
  };
  await keepLink(getLink(message));
  const page = await getPage(message);
  if (!page || isOver()) return;
  const [route, data] = page;
  const link = getLink(message, data);
  await keepLink(link);
  fromAnywhere.pushWithDeeplink(route, {
    data,
    fromNotification: true,
    from: translate('buttons').back,
    url: isSignedIn ? undefined : link,
  });
}

async function open(message: PushMessage) {
  const isOver = watchLink();
  hideVideo();
  const isSignedIn = !!(await getItem('token'));
  const canGoHome = isSignedIn && !isInAuthArea() && !isAnyPageHeld();
  const openPage = (route: RouteName, params: object) => {
    if (canGoHome) fromAnywhere.navigate('Home');
    fromAnywhere.pushForce(route, { ...params, fromNotification: true });
  };

  switch (message.type) {
    case TYPE.GENERAL:
      if (canGoHome) fromAnywhere.navigate('Home');
      else if (!isSignedIn && !isSigningIn()) fromAnywhere.navigate('Landing');
      return;
    case TYPE.BROWSER:
      return openPage('InnerBrowser', { url: message.url?.trim() ? message.url : SITE_PAGE });
    case TYPE.EDITORIAL:
      return openPage('EditorialWeb', { contentURL: STORIES_PAGE });
    case TYPE.CONTENT:
      return openContent(message, isSignedIn, isOver);
    default:
      if (!isSignedIn) await showSomeErrorHappenedAlert(ALERT_CONTEXTS.PUSH_NOTIFICATION_HANDLER);
  }
}

/** Opens what a notice is about; for signed-out people again after the sign-in. */
export async function pushNotificationHandler(rawMessage: RawMessage): Promise<void> {
  const message = readMessage(rawMessage);
  // The support chat opens its own notices.
  if (message?.type && message.receiver !== SUPPORT_CHAT) await follow(() => open(message));
}

/** Handles taps on the system's notifications. */
export function notificationClickHandler(message: RawMessage): void {
  setAppOrigin(APP_ORIGINS.NOTIFICATION);
  setPushBadge(0);
  void pushNotificationHandler(message);
}
