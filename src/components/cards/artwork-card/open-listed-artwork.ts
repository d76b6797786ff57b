import { LEAVE_ORIGINS } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { isProcessing } from '@/view-models/artwork-media';

/** The vertical list that a work stands in, and what the list knows about showing it. */
export interface ArtworkListPlace {
  /** The works that people leaf through from this one on, which stands at `index` among them. */
  artworks?: Artwork[];
  index?: number;
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  /** The channel whose works these are. */
  channel?: Channel;
  isArtworkFromChannel?: boolean;
  /** The channel keeps the prices of its works to itself. */
  hidePriceCHParam?: boolean;
  /** The channel was opened from a private link. */
  isTransfer?: boolean;
  /** The filter of one of the person's own lists. */
  selectedContentKey?: string | number;
  /** The list's key among the filtered ones of Search and Collect. */
  dynamicAwsKey?: string;
  /** The label of the way back. */
  from?: string;
  /** For analytics. */
  origin?: string;
  /** Tells the page below why it is left. */
  setLeaveOrigin?: (origin: string) => void;
}

/** Opens a work of a list: among its neighbours for members, alone for visitors. */
export function openListedArtwork(artwork: Artwork, place: ArtworkListPlace, isUserAuthorized: boolean) {
  if (isProcessing(artwork.status)) return showShortToast(translate('alerts').processingArtwork);

  const { artworks = [], index, selectedContentKey, hidePriceCHParam, setLeaveOrigin, ...shared } = place;
  setLeaveOrigin?.(LEAVE_ORIGINS.ARTWORK_LIST);
  if (artworks.length > 1 && isUserAuthorized) {
    NavigationService.push('ArtworksCarousel', {
      ...shared,
      artworks,
      index,
      selectedContentKey,
      relatesTo: artwork.relatesTo,
      hidePrice: hidePriceCHParam,
    });
  } else {
    NavigationService.push('Artwork', { ...shared, data: { ...artwork, hidePriceCHParam } });
  }
}
