import { switchTo } from '@/actions/switch-to';
import { isAccepted } from '@/api/reply';
import type { ApiResponse } from '@/models/api-response';
import type { Artwork } from '@/models/artwork';
import { showShortToast } from '@/platform/short-toast';
import type { Place } from '@/routes/place';
import { translate } from '@/strings/translate';

import { fetchArtwork } from '../use-artwork';
import type { OpenedArtwork } from '../opened-artwork';
import type { LeaveOrigin } from '@/hooks/page-visit';

/** The page on which an offer is taken. */
export interface OfferPlace {
  artwork: Artwork;
  opened: OpenedArtwork;
  setLeaveOrigin: (origin: LeaveOrigin) => void;
  /** Reads the work and its offers anew. */
  reload: () => Promise<void>;
  here: Place;
}

/**
 * The service refused, or gave no answer: it may have done its part all the same, so the page asks how things
 * stand. A second press would take back what the first one did.
 */
export async function sayItFailed({ reload }: OfferPlace) {
  showShortToast(translate('alerts').failedRemovedTranfer);
  await reload();
}

/** How the person holds a work, by the flags of its record. */
type Holding = 'is_accepted' | 'is_loaned' | 'is_rented' | 'is_consignee' | 'is_purchased' | 'is_added';

/** Takes the work or gives it back, unless that was done on another device; whether it stands as wanted. */
export const hold = (
  { opened }: OfferPlace,
  holding: Holding,
  isWanted: boolean,
  toggle: () => Promise<(ApiResponse & { new_value?: boolean }) | undefined>,
) =>
  switchTo(isWanted, {
    read: async () => {
      const artwork = await fetchArtwork(opened);
      return artwork && Boolean(artwork[holding]);
    },
    toggle: async () => {
      const reply = await toggle();
      return isAccepted(reply) ? reply?.new_value : undefined;
    },
  });
