import type { Artwork } from './artwork';

/** An order: the work, and the way on which the buyer came to it. */
export interface ArtworkPayload {
  artwork: Artwork;
  actionType: 'buy' | 'rent';
  /** The channel that the work is bought from. */
  channelId?: number | string;
  /** The private link that the work is bought over, and its password. */
  publishUniqueSeq?: string;
  password?: string;
  /** The terms of that link or of the catalogue, as JSON. */
  actionParameters?: string;
}
