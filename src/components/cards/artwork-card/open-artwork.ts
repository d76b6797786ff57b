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
  /** The list that the work stands in: people leaf through it from the work on. */
  artworks?: Artwork[];
  channel?: Channel;
  /** The label of the way back. */
  from?: string;
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  /** For analytics. */
  origin?: string;
}

/** Opens a work, in the carousel of its list when it has one. */
export function openArtwork(artwork: Artwork, { artworks, channel, from, context, origin }: ArtworkPlace) {
  if (context === APP_CONTEXTS.MY_AREA.MY_AREA_PLAYBACK_QUEUE) store.dispatch(setCollapsed(false));
  if (!artworks?.length) return NavigationService.push('Artwork', { data: artwork, from, channel });

  const ready = artworks.filter(({ status }) => !isProcessing(status));
  if (!ready.length) return showShortToast(translate('alerts').processingArtwork);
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
