import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { setCollapsed } from '@/store/video-player';
import { translate } from '@/strings/translate';
import { isProcessing } from '@/view-models/artwork-media';

export interface ArtworkPlace {
  /** The list that the work is in, to page through it. */
  artworks?: Artwork[];
  channel?: Channel;
  /** Label of the back button on the page that opens. */
  from?: string;
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  /** For analytics. */
  origin?: string;
}

/** Opens a work, in the pager if it comes from a list. */
export function openArtwork(artwork: Artwork, { artworks, channel, from, context, origin }: ArtworkPlace) {
  // The pager leaves it out, and would open another work in its place.
  if (artworks?.length && isProcessing(artwork.status)) {
    return showShortToast(translate('alerts').processingArtwork);
  }
  if (context === APP_CONTEXTS.MY_AREA.MY_AREA_PLAYBACK_QUEUE) store.dispatch(setCollapsed(false));
  if (!artworks?.length) return NavigationService.push('Artwork', { data: artwork, from, channel });

  const ready = artworks.filter(({ status }) => !isProcessing(status));
  NavigationService.push('ArtworksCarousel', {
    artworks: ready,
    index: Math.max(
      0,
      ready.findIndex(({ id }) => id === artwork.id),
    ),
    relatesTo: artwork.relatesTo,
    context,
    origin,
  });
}
