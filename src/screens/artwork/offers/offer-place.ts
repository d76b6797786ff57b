import type { Artwork } from '@/models/artwork';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

import type { OpenedArtwork } from '../opened-artwork';
import type { LeaveOrigin } from '@/hooks/page-visit';

/** The page on which an offer is taken. */
export interface OfferPlace {
  artwork: Artwork;
  opened: OpenedArtwork;
  setLeaveOrigin: (origin: LeaveOrigin) => void;
  /** Reads the work and its offers anew. */
  reload: () => Promise<void>;
  close: () => void;
  /** An offer that was taken leads nowhere whoever has left the page meanwhile. */
  isInFront: () => boolean;
}

/**
 * The service refused, or gave no answer: it may have done its part all the same, so the page asks how things
 * stand. A second press would take back what the first one did.
 */
export async function sayItFailed({ reload }: OfferPlace) {
  showShortToast(translate('alerts').failedRemovedTranfer);
  await reload();
}
