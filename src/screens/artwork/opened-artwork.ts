import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { TransferParams } from '@/models/transfer';

/** The params that the routes "Artwork" and "ArtworksCarousel" share. */
export interface ArtworkRouteParams {
  /** The back button's label, which also identifies the user's own lists. */
  from?: string;
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  /** For analytics. */
  origin?: string;
  /** The artcast or catalogue that the work was opened from. */
  channel?: Channel;
  /** Its place in that channel. */
  index?: number;
  /** The private link that led here. */
  transferParams?: TransferParams;
  /** Opened from the content of a private link. */
  isTransfer?: boolean;
  /** `artworks` are the works of the channel, and show below the work. */
  isArtworkFromChannel?: boolean;
  artworks?: Artwork[];
}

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
