import { switchTo } from '@/actions/timing/switch-to';
import { isAccepted } from '@/api/reply';
import type { ApiResponse } from '@/models/api-response';
import type { Artwork } from '@/models/artwork';
import { showShortToast } from '@/platform/short-toast';
import type { Place } from '@/routes/place';
import { tellChanged } from '@/store/tell-news';
import { translate } from '@/strings/translate';

import { fetchArtwork } from '../use-artwork';
import type { OpenedArtwork } from '../opened-artwork';
import type { LeaveOrigin } from '@/hooks/page-visit';

/** The page on which an offer is taken. */
export interface OfferPlace {
  artwork: Artwork;
  opened: OpenedArtwork;
  setLeaveOrigin: (origin: LeaveOrigin) => void;
  /** Reloads the work and its offers. */
  reload: () => Promise<void>;
  here: Place;
}

/**
 * Reports a refused or failed request and reloads the page: the service may still have made the change, which
 * a second press would undo.
 */
export async function sayItFailed({ reload }: OfferPlace) {
  showShortToast(translate('alerts').failedRemovedTranfer);
  await reload();
}

/** The flags of a work's record that say how the user holds it. */
type Holding = 'is_accepted' | 'is_loaned' | 'is_rented' | 'is_consignee' | 'is_purchased' | 'is_added';

/** Takes the work or gives it back, unless another device has done so; resolves to whether its flag is as wanted. */
export async function hold(
  { artwork, opened }: OfferPlace,
  holding: Holding,
  isWanted: boolean,
  toggle: () => Promise<(ApiResponse & { new_value?: boolean }) | undefined>,
) {
  const isDone = await switchTo(isWanted, {
    read: async () => {
      const now = await fetchArtwork(opened);
      return now && Boolean(now[holding]);
    },
    toggle: async () => {
      const reply = await toggle();
      return isAccepted(reply) ? reply?.new_value : undefined;
    },
  });
  // Its pages in other tabs would offer it again. Reading it won't do: a private work is hidden once it is given back.
  if (isDone) tellChanged('artwork', artwork.id, { [holding]: isWanted });
  return isDone;
}
