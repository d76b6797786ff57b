import type { ART_TOUR_CONTEXTS } from '@/models/art-tour-contexts';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';

/** A work, with the channel that it came from where there is one. */
export type TourWork = Artwork & { channel?: Channel };
/** The page that ends a tour with ideas for the next one. */
export interface TagsFooter {
  type: 'tags-footer';
}
export type ArtTourPage = TourWork | TagsFooter;

export const TAGS_FOOTER: TagsFooter = { type: 'tags-footer' };
export const isTagsFooter = (page: ArtTourPage): page is TagsFooter => !('id' in page);

export interface ArtTourParams {
  context?: keyof typeof ART_TOUR_CONTEXTS;
  /** Where the tour through the featured artcasts begins; the first one when absent. */
  selectedChannelId?: Channel['id'];
  index?: number;
  /** The first pages, where the caller has them. */
  arts?: ArtTourPage[];
  /** Shuffled places of the market or of the featured artcasts. */
  randomOffsets?: number[];
  lazyLoadType?: 'random' | 'marketOrder';
  tag?: string;
  /** Stands above every page in place of the channels' names. */
  title?: string;
  origin?: string;
  forceFullscreen?: boolean;
}
