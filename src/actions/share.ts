/** Shares public links to works, channels, members and articles through the system's share sheet. */
import { showAlert } from '@/alerts/alert-presets';
import { getURL } from '@/environment/environment';
import { logShareAccount } from '@/messaging/analytics/content-events';
import { ACCOUNT_TYPES } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { share } from '@/platform/share';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { signed } from '@/strings/words';
import { isIOS } from '@/theme/metrics';

type UserId = number | undefined;

const channelLink = ({ url_name }: Channel) => `${getURL()}/channel/${url_name}`;

/** A hidden work in a channel is shared as a link to the channel. */
export function getShareLink(artwork?: Artwork | null, channel?: Channel | null): string | undefined {
  if (channel) {
    return artwork?.visible ? `${channelLink(channel)}?artworkId=${artwork.id}` : channelLink(channel);
  }
  return artwork ? `${getURL()}/artwork/${artwork.id}` : undefined;
}

/** If the channel can't be shared, a toast gives the reason. */
export function isShareChannelAvailbable(channel: Channel, userId: UserId): boolean {
  if (channel.visible) return true;
  const texts = translate('toastMessages');
  const [ownText, foreignText] =
    channel.type === 'AC'
      ? [texts.artcastIsHidden, texts.artcastCannotBeShared]
      : [texts.catalogIsHidden, texts.catalogCannotBeShared];
  showShortToast(channel.creator.user_id === userId ? ownText : foreignText);
  return false;
}

/** For a work in a channel, the channel's visibility decides. */
export function isShareArtworkAvailable(
  artwork: Artwork,
  channel: Channel | null | undefined,
  userId: UserId,
): boolean {
  if (channel) return isShareChannelAvailbable(channel, userId);
  if (artwork.visible) return true;
  const { artworkIsHidden, artworkCannotBeShared } = translate('toastMessages');
  showShortToast(artwork.uploader.user_id === userId ? artworkIsHidden : artworkCannotBeShared);
  return false;
}

/** The iOS share sheet shows only the message; others show a title, and take just the link as the message. */
async function shareWork(title: string, by: string, link: string) {
  const name = signed(title, by);
  await share(isIOS ? { message: `${name} ${link}` } : { title: name, message: link });
}

/** True if the share sheet was opened. */
export async function shareArtwork(
  artwork: Artwork | null | undefined,
  channel: Channel | null | undefined,
  userId: UserId,
): Promise<true | undefined> {
  const link = getShareLink(artwork, channel);
  if (!artwork || !link || !isShareArtworkAvailable(artwork, channel, userId)) return undefined;
  await shareWork(artwork.title, artwork.artist.display_name, link);
  return true;
}

export async function shareChannel(channel: Channel, userId: UserId): Promise<true | undefined> {
  if (!isShareChannelAvailbable(channel, userId)) return undefined;
  await shareWork(channel.name, channel.creator.display_name, channelLink(channel));
  return true;
}

function offerToShowAccount() {
  const { hiddenAccountTitle, hiddenAccountSubtitle } = translate('alerts');
  const editProfile = {
    text: translate('buttons').goToEditProfile,
    onPress: () => NavigationService.navigate('EditProfile'),
  };
  showAlert(hiddenAccountTitle, hiddenAccountSubtitle, [editProfile], {
    imageSource: require('@/assets/hidden-account.png'),
  });
}

/** `urlName` is the member's name in URLs. */
export async function shareMemberLink(message: string, urlName: string) {
  const url = `${getURL()}/member/${urlName}`;
  await share(isIOS ? { message, url } : { message: `${message}\n${url}` });
}

/** Logs the attempt, also if the account is hidden. */
export async function shareAccount(
  isVisible: boolean | undefined,
  message: string,
  urlName: string,
  isOwn = false,
): Promise<void> {
  logShareAccount(isOwn ? ACCOUNT_TYPES.MINE : ACCOUNT_TYPES.OTHER_USER);
  if (isVisible) {
    await shareMemberLink(message, urlName);
  } else if (isOwn) {
    offerToShowAccount();
  } else {
    systemAlert(translate('alerts').message, translate('alerts').userIsPrivate);
  }
}

/** Shares one of our own articles. */
export async function shareEditorial(message: string, url: string): Promise<void> {
  await share(isIOS ? { message, url } : { title: message, message: url });
}
