/** Opens the pages of a work: its own, its channel's and its editor. */
import { getArtworkData } from '@/api/content';
import { logEditArtwork } from '@/messaging/analytics/content-events';
import { EDIT_ORIGINS } from '@/messaging/analytics/names';
import { channelRoute } from '@/messaging/links/channel-route';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { isWhole } from '@/platform/sent-json';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { rememberPlace } from '@/routes/place';
import { translate } from '@/strings/translate';

/** Pages opened above something else have a close button, others a labelled back button. */
const wayBack = (hasCross?: boolean) =>
  hasCross ? { closeButton: true } : { from: translate('buttons').back };

/** With an artwork, the channel's page opens that work immediately. */
export function goToCHPage(artwork: Artwork | undefined, channel: Channel, origin: string, hasCross = false) {
  NavigationService.push(channelRoute(channel), {
    data: channel,
    awID: artwork?.id,
    origin,
    ...wayBack(hasCross),
  });
}

interface Departure {
  artTour?: boolean;
  aaTVPlayer?: boolean;
}

/**
 * Opens a work above its channel's page, so that people can swipe to its neighbours. From the channel's own page, the
 * art tour or the TV remote, only the work opens.
 */
export function goToAWPage(
  artwork: Artwork,
  channel: Channel | undefined,
  origin: string,
  { artTour = false, aaTVPlayer = false }: Departure = {},
) {
  const current = NavigationService.getCurrentRoute()?.routeName;
  const isInChannel = current === 'Devozor' || current === 'Catalog';
  if (channel && !artTour && !aaTVPlayer && !isInChannel) return goToCHPage(artwork, channel, origin);
  // Lets the menu close first.
  setTimeout(() =>
    NavigationService.push('Artwork', { data: artwork, origin, channel, ...wayBack(artTour) }),
  );
}

/** The editor saves the whole record, so it must not open one with missing fields. */
export function openArtworkEditor(params: { data: Artwork; [param: string]: unknown }) {
  const { visible, tags } = params.data;
  const isReadable = visible != null && isWhole(tags);
  if (isReadable) NavigationService.push('EditArtwork', params);
  else showShortToast(translate('alerts').someErrorHappened);
}

/**
 * Loads the full record, because lists contain only parts of it, and opens the editor. `whenAnswered` runs after the
 * response; if it returns false, nothing opens.
 */
export async function goToAWEdit(
  artwork: Artwork,
  { channel, context }: { channel?: Channel; context?: string },
  whenAnswered: () => boolean,
) {
  const here = rememberPlace();
  const data = await getArtworkData(artwork.id);
  if (!whenAnswered() || !here()) return;
  if (!data) return showShortToast(translate('alerts').someErrorHappened);
  logEditArtwork(EDIT_ORIGINS.ITEM_CTA, data);
  openArtworkEditor({
    data,
    channel,
    relatesTo: artwork.relatesTo,
    from: translate('buttons').back,
    context,
    fromAWsListPopup: true,
  });
}
