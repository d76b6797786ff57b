import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { TransferParams } from '@/models/transfer';

/** What the routes "Artwork" and "ArtworksCarousel" have in common. */
export interface ArtworkRouteParams {
  /** The label of the way back; the person's own lists are known by it. */
  from?: string;
  /** A value of `APP_CONTEXTS`. */
  context?: string;
  /** For analytics. */
  origin?: string;
  /** The artcast or catalogue through which the work is seen. */
  channel?: Channel;
  /** Its place in that channel. */
  index?: number;
  /** The private link that led here. */
  transferParams?: TransferParams;
  /** Content of a private link leads here. */
  isTransfer?: boolean;
  /** `artworks` are the works of the channel, and show below the work. */
  isArtworkFromChannel?: boolean;
  artworks?: Artwork[];
}

/** A work as somebody opened it: the record that they had, and how they came. */
export interface OpenedArtwork extends ArtworkRouteParams {
  artwork: Artwork;
  /** The channel keeps the prices of its works to itself. */
  isPriceHidden?: boolean;
}

/** The works beside this one, where people leaf through a list. */
export interface Neighbours {
  index: number;
  last: number;
  /** The one in front. */
  current: number;
  goTo: (index: number) => void;
  /** For lists that may hold more works than can be leafed through. */
  goToWork: (id: Artwork['id']) => void;
}

/** Private links show less, and name their own prices. */
export const isShared = ({ transferParams, isTransfer }: OpenedArtwork) =>
  transferParams?.actionId === 'share' || Boolean(isTransfer);
