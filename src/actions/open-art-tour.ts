import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { ART_TOUR_CONTEXTS } from '@/models/art-tour-contexts';
import type { ArtTourParams } from '@/models/art-tour-params';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { transformChannels } from '@/models/story-pages';
import { NavigationService } from '@/routes/navigation-service';

/** `context` decides how the tour continues after the given pages. */
export const openTour = (params: ArtTourParams) => NavigationService.push('ArtTour', params);

/** Shows the featured artcasts from this one on, starting with its work at `index`. */
export function openArtTour(selectedChannelId: Channel['id'], origin: string, index = 0) {
  const context = ART_TOUR_CONTEXTS.FEATURED_ITEMS;
  NavigationService.push('ArtTour', { forceFullscreen: true, selectedChannelId, index, context, origin });
}

/** Shows the works with this tag. Can be opened from another tour, which stays open below. */
export function openArtTourWithTag(tag: string) {
  NavigationService.push('ArtTour', {
    forceFullscreen: false,
    index: 0,
    tag,
    context: ART_TOUR_CONTEXTS.TAG,
    origin: ANALYTICS_ORIGINS.HASHTAG,
  });
}

/** Shows only the works of these artcasts, starting with this work of this artcast. */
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

/** Shows this mood's works, followed by the next moods and moments. */
export function openMoodsMomentsTour(channel: Channel, origin: string) {
  const { arts } = transformChannels([channel]);
  NavigationService.push('ArtTour', { context: ART_TOUR_CONTEXTS.MOODS_MOMENTS, arts, index: 0, origin });
}
