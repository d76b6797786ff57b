import type { Artwork } from './artwork';

/** An order: the work, and where the buyer found it. */
export interface ArtworkPayload {
  artwork: Artwork;
  actionType: 'buy' | 'rent';
  /** The channel that the work is bought from. */
  channelId?: number | string;
  /** The code of the private link that the work is bought through, and its password. */
  publishUniqueSeq?: string;
  password?: string;
  /** The terms of that link or of the catalogue, as JSON. */
  actionParameters?: string;
}
