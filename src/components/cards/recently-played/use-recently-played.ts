import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { useAppSelector } from '@/store/hooks';
import { LANGUAGE, translate } from '@/strings/translate';

export type RecentlyPlayedLayout = Pick<
  DiscoverLayoutItem,
  'artworksTitle' | 'channelsTitle' | 'channelsCarouselVisible' | 'artwroksCarouselVisible'
>;

/** What was played last, as the published record of a section wants it shown. */
export function useRecentlyPlayed(layout: RecentlyPlayedLayout) {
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
