import type { ART_TOUR_CONTEXTS } from '@/models/art-tour-contexts';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';

/** A work, with the channel that it came from where there is one. */
export type TourWork = Artwork & { channel?: Channel };
/** The last page of a tour: tags that lead to further tours. */
export interface TagsFooter {
  type: 'tags-footer';
}
export type ArtTourPage = TourWork | TagsFooter;

export const TAGS_FOOTER: TagsFooter = { type: 'tags-footer' };
export const isTagsFooter = (page: ArtTourPage): page is TagsFooter => !('id' in page);

export interface ArtTourParams {
  context?: keyof typeof ART_TOUR_CONTEXTS;
  /** The featured artcast to start with; the first one when absent. */
  selectedChannelId?: Channel['id'];
  index?: number;
  /** The first pages, if the caller has loaded them. */
  arts?: ArtTourPage[];
  /** Shuffled offsets into the market or the featured artcasts. */
  randomOffsets?: number[];
  lazyLoadType?: 'random' | 'marketOrder';
  tag?: string;
  /** Shown on every page instead of the channel's name. */
  title?: string;
  origin?: string;
  forceFullscreen?: boolean;
}
