/** The ways from a work that is shown somewhere to its pages. */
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

/** A page that comes over something else closes with a cross; others name the way back. */
const wayBack = (hasCross?: boolean) =>
  hasCross ? { closeButton: true } : { from: translate('buttons').back };

/** With a work, the channel's page opens that work at once. */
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
 * A work of a channel opens over the channel's page, so that people can leaf through its neighbours; from the
 * channel's own page, the art tour and the TV remote it opens alone.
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
  // The menu that the press came from closes first.
  setTimeout(() =>
    NavigationService.push('Artwork', { data: artwork, origin, channel, ...wayBack(artTour) }),
  );
}

/** The editor saves a work whole: one that came without its fields would lose them. */
export function openArtworkEditor(params: { data: Artwork; [param: string]: unknown }) {
  const { visible, tags } = params.data;
  const isReadable = visible != null && isWhole(tags);
  if (isReadable) NavigationService.push('EditArtwork', params);
  else showShortToast(translate('alerts').someErrorHappened);
}

/**
 * Lists hold less of a work than the editor needs, so all of it is fetched first. `whenAnswered` runs before anything
 * opens or shows, and tells whether it still may.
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
