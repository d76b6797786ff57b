import type { Artwork } from '@/models/artwork';
import type { ArtworkRouteParams } from '@/routes/route-params';

/** A work's record and the params that it was opened with. */
export interface OpenedArtwork extends ArtworkRouteParams {
  artwork: Artwork;
  /** The channel hides the prices of its works. */
  isPriceHidden?: boolean;
}

/** The page's position in a carousel. */
export interface Neighbours {
  index: number;
  last: number;
  /** Index of the current page. */
  current: number;
  goTo: (index: number) => void;
  /** For lists that may contain works that the carousel leaves out. */
  goToWork: (id: Artwork['id']) => void;
}

/** Pages of shared works show less, and the private link's own prices. */
export const isShared = ({ transferParams, isTransfer }: OpenedArtwork) =>
  transferParams?.actionId === 'share' || Boolean(isTransfer);
