import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { ART_TOUR_CONTEXTS } from '@/models/art-tour-contexts';
import type { ArtTourParams } from '@/models/art-tour-params';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { transformChannels } from '@/models/story-pages';
import { NavigationService } from '@/routes/navigation-service';

/** The context says how the tour goes on after the pages that it is given. */
export const openTour = (params: ArtTourParams) => NavigationService.push('ArtTour', params);

/** Walks through the featured artcasts from this one on, beginning with its work at `index`. */
export function openArtTour(selectedChannelId: Channel['id'], origin: string, index = 0) {
  const context = ART_TOUR_CONTEXTS.FEATURED_ITEMS;
  NavigationService.push('ArtTour', { forceFullscreen: true, selectedChannelId, index, context, origin });
}

/** Walks through the works with this tag. A tour may be left for it, and stays open below. */
export function openArtTourWithTag(tag: string) {
  NavigationService.push('ArtTour', {
    forceFullscreen: false,
    index: 0,
    tag,
    context: ART_TOUR_CONTEXTS.TAG,
    origin: ANALYTICS_ORIGINS.HASHTAG,
  });
}

/** Walks through all works of these artcasts and no further, from this work of this artcast on. */
export function openRecommendationTour(
  channels: Channel[],
  selectedChannelId: Channel['id'],
  origin: string,
  artworkId?: Artwork['id'],
) {
  const { arts } = transformChannels(channels);
  const index = arts.findIndex(
    ({ id, channelID }) => channelID === selectedChannelId && (artworkId === undefined || id === artworkId),
  );
  NavigationService.push('ArtTour', {
    context: ART_TOUR_CONTEXTS.CHEF_RECOMMENDATION,
    arts: [...arts, { type: 'tags-footer' }],
    index: Math.max(0, index),
    origin,
  });
}

/** Walks through this mood's works, and on through the moods and moments that follow it. */
export function openMoodsMomentsTour(channel: Channel, origin: string) {
  const { arts } = transformChannels([channel]);
  NavigationService.push('ArtTour', { context: ART_TOUR_CONTEXTS.MOODS_MOMENTS, arts, index: 0, origin });
}
