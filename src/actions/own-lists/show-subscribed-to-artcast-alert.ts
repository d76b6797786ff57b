/*
 * Ends the saving of an artcast with an offer to play it on a display. The artcast's works are
 * loaded first if the given record lacks some, then the alert opens with a button that passes the
 * complete record to the player page.
 */
import { showAlert } from '@/alerts/alert-presets';
import { getChannelData } from '@/api/content';
import type { Channel } from '@/models/channel';
import { holdsAllWorks } from '@/models/channel-artworks';
import { PLAY_ON_MODAL_CONTEXTS } from '@/models/play-on-contexts';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import type { Place } from '@/routes/place';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

const textStyle = { marginHorizontal: hs(10), letterSpacing: -0.23 };

/**
 * After an artcast was saved, offers to play it on a display, which needs its artworks. People who have left the page
 * only get a toast.
 */
export async function showSubscribedToArtcastAlert(channel: Channel, here: Place, origin?: string) {
  // If the request brings nothing, the given record is used, so the offer still appears, though
  // with fewer works.
  const data = holdsAllWorks(channel) ? channel : ((await getChannelData(channel.id, 1)) ?? channel);
  // Checked after the request, since people may leave the page while it runs; an alert would then
  // interrupt another page.
  if (!here()) return showShortToast(translate('toastMessages').favoritesAddedSuccess);
  const playOn = () =>
    NavigationService.navigate('PlayOn', { context: PLAY_ON_MODAL_CONTEXTS.ARTCAST, data, origin });
  showAlert(
    translate('alerts').addedInHightResTitle,
    translate('alerts').addedInHightResSubtitle,
    [{ text: translate('buttons').sendToScreen, icon: 'send-to-screen', onPress: playOn }],
    {
      icon: 'plans-plus',
      iconSize: vs(60),
      iconColor: BASE_COLORS.whiteText,
      iconBackground: BASE_COLORS.black,
      titleStyles: { ...textStyle, fontSize: vs(28), lineHeight: vs(30) },
      subtitleStyles: { ...textStyle, fontSize: vs(18), lineHeight: vs(26) },
    },
  );
}
