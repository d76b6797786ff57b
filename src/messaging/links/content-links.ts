/*
 * Opens the pages for links to members, artworks and channels. Each opener loads the content first
 * and moves only if the link is still current, so a slow answer can't disturb what came after it.
 * Artwork and channel links with a share code go to `openPrivateShare` before anything is loaded
 * here.
 */
import { ALERT_CONTEXTS, type AlertContext } from '@/alerts/alert-contexts';
import { showContentHiddenAlert, showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { getArtworkData, getArtworkOfLink, getChannelDataByUrlName, getUserData } from '@/api/content';
import { hasEncodedControlChars } from '@/models/validators';
import { isAnyPageHeld } from '@/routes/held-pages';
import { fromAnywhere } from '@/routes/place';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import type { AppLink } from './app-link';
import { channelRoute } from './channel-route';
import { watchLink } from './followed';
import { openPrivateShare } from './private-share';

/** Loads what a link names. Shows an alert on failure, unless the link is outdated by then (see `watchLink`). */
async function read<Content>(ask: () => Promise<Content | undefined>, context: AlertContext) {
  // Must come before the request, so that changes during the wait count. A refusal by the service
  // is an object and goes back to the caller; only an empty answer raises the alert.
  const isOver = watchLink();
  const content = await ask();
  if (isOver()) return undefined;
  if (!content) void showSomeErrorHappenedAlert(context);
  return content;
}

/** A link can also say "member/name=jane". */
function memberNameOf({ target, query }: AppLink): string {
  // "name=jane" gives "jane", and plain "jane" has no second part and is taken whole. Without a
  // target, as in "member?name=jane", the first query value is the name.
  const name = target.split('=')[1] || target || (query[0]?.[1] ?? '');
  // Other encoded characters stay as the link has them.
  return hasEncodedControlChars(name) ? decodeURIComponent(name) : name;
}

export const isOwnAddress = (appLink: AppLink) =>
  appLink.page === 'member' && memberNameOf(appLink) === store.getState().userData.url;

export async function openMemberLink(appLink: AppLink, _link: string, isSignedIn: boolean) {
  const name = memberNameOf(appLink);
  const member = await read(() => getUserData(name), ALERT_CONTEXTS.DEEP_LINK_HANDLER_MEMBER);
  if (!member) return;
  // With a page held, the own profile is pushed like any other, since a push leaves that page in
  // place.
  if (isSignedIn && isOwnAddress(appLink) && !isAnyPageHeld()) return fromAnywhere.navigate('MyArea');
  fromAnywhere.pushWithDeeplink('Member', { data: member, from: translate('buttons').back });
}

export const isPrivateShare = (link: string) => link.includes('share=');

export async function openArtworkLink({ target, query }: AppLink, link: string, isSignedIn: boolean) {
  if (isPrivateShare(link)) {
    // The first query entry has the permitted action as its key, and the share code as its value.
    const [[actionId, code]] = query;
    return openPrivateShare({ artworkId: target, actionId, code }, link, isSignedIn);
  }
  const artwork = await read(() => getArtworkOfLink(target), ALERT_CONTEXTS.DEEP_LINK_HANDLER_SHARE_AW);
  if (!artwork) return;
  // An answer without an id is a refusal, not a failure: failures have already ended above.
  if (!('id' in artwork)) return showContentHiddenAlert({ awID: target });
  fromAnywhere.pushWithDeeplink('Artwork', {
    data: artwork,
    from: translate('buttons').back,
    url: link,
  });
}

export async function openChannelLink({ target, query }: AppLink, link: string, isSignedIn: boolean) {
  const { share, artworkId } = Object.fromEntries(query);
  if (isPrivateShare(link))
    return openPrivateShare({ channelUrlName: target, code: share }, link, isSignedIn);

  const channel = await read(() => getChannelDataByUrlName(target), ALERT_CONTEXTS.DEEP_LINK_HANDLER_CHANNEL);
  if (!channel) return;
  // The id is the part before the first hyphen: "8-red" gives "8".
  if (!('id' in channel)) return showContentHiddenAlert({ chID: target.split('-')[0], awID: artworkId });
  const params = { from: translate('buttons').back, url: link };
  if (!artworkId) return fromAnywhere.pushWithDeeplink(channelRoute(channel), { data: channel, ...params });
  // The first watch ended with the channel's loading. `read` would show an alert on failure, but
  // here the channel itself is opened instead.
  const isOver = watchLink();
  const artwork = await getArtworkData(artworkId, channel.id);
  if (isOver()) return;
  if (artwork) fromAnywhere.pushWithDeeplink('Artwork', { data: artwork, channel, ...params });
  else fromAnywhere.pushWithDeeplink(channelRoute(channel), { data: channel, ...params });
}
