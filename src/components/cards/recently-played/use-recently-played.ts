/*
 * Combines the recently played lists in the store with the section's layout, giving the lists to
 * show and their titles.
 */
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { useAppSelector } from '@/store/hooks';
import { LANGUAGE, translate } from '@/strings/translate';

export type RecentlyPlayedLayout = Pick<
  DiscoverLayoutItem,
  'artworksTitle' | 'channelsTitle' | 'channelsCarouselVisible' | 'artwroksCarouselVisible'
>;

/** The recently played content, as configured in the section's published layout. */
export function useRecentlyPlayed(layout: RecentlyPlayedLayout) {
  // `hasContent` counts the stored lists before visibility is applied. Only an explicit `false`
  // empties a carousel; a missing flag leaves it visible.
  const { artworks, channels } = useAppSelector(({ recentlyPlayedContent }) => recentlyPlayedContent);
  const { recentlyArtworks, recentlyPlayed } = translate('recentlyPlayed');
  return {
    hasContent: artworks.length + channels.length > 0,
    artworks: layout.artwroksCarouselVisible === false ? [] : artworks,
    channels: layout.channelsCarouselVisible === false ? [] : channels,
    artworksTitle: layout.artworksTitle?.[LANGUAGE] ?? recentlyArtworks,
    channelsTitle: layout.channelsTitle?.[LANGUAGE] ?? recentlyPlayed,
  };
}
