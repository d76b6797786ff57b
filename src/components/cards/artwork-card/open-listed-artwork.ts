import { LEAVE_ORIGINS } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { showShortToast } from '@/platform/short-toast';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { isProcessing } from '@/view-models/artwork-media';

/** The vertical list that a work is in, with options for the page that opens. */
export interface ArtworkListPlace {
  /** The works to page through; this one is at `index`. */
  artworks?: Artwork[];
  index?: number;
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  /** The channel whose works these are. */
  channel?: Channel;
  isArtworkFromChannel?: boolean;
  /** The channel hides the prices of its works. */
  hidePriceCHParam?: boolean;
  /** The channel was opened from a private link. */
  isTransfer?: boolean;
  /** The filter of one of the person's own lists. */
  selectedContentKey?: string | number;
  /** The list's key among the filtered ones of Search and Collect. */
  dynamicAwsKey?: string;
  /** Label of the back button on the page that opens. */
  from?: string;
  /** For analytics. */
  origin?: string;
  /** Tells the current page why it is left, for analytics. */
  setLeaveOrigin?: (origin: string) => void;
}

/** Opens a work of a list: in the pager for members, alone for visitors. */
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
