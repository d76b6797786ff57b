/*
 * Shows the recently played part of My area as up to two card strips, channels above artworks,
 * closed by a single band. The lists, their titles and the decision whether there is anything to
 * show come from useRecentlyPlayed, while both strips share the section's icon and lead to the
 * same full list.
 */
import type { MyAreaLayoutItem } from '@/api/configuration-files';
import { RecentChannelCard } from '@/components/cards/recently-played/recent-channel-card';
import { useRecentlyPlayed } from '@/components/cards/recently-played/use-recently-played';
import { NavigationService } from '@/routes/navigation-service';

import { CardStrip, SectionBand } from '../card-strip';
import { SectionArtworkCard } from './artwork-card';

const showAll = () => NavigationService.navigate('RecentlyPlayedContent');

export function RecentlyPlayedSection({ section }: { section: MyAreaLayoutItem }) {
  const { hasContent, artworks, channels, artworksTitle, channelsTitle } = useRecentlyPlayed(section);
  // Comes after the hook, so that the order of hooks stays the same at each render. Without
  // content not even the band is drawn.
  if (!hasContent) return null;
  return (
    <>
      {channels.length > 0 && (
        <CardStrip
          title={channelsTitle}
          icon={section.icon}
          onShowAll={showAll}
          items={channels}
          getKey={({ id }) => `channel-${id}`}
          renderCard={(channel) => <RecentChannelCard data={channel} />}
        />
      )}
      {artworks.length > 0 && (
        <CardStrip
          title={artworksTitle}
          icon={section.icon}
          onShowAll={showAll}
          items={artworks}
          getKey={({ id }) => `artwork-${id}`}
          renderCard={(artwork) => <SectionArtworkCard artwork={artwork} artworks={artworks} />}
        />
      )}
      <SectionBand />
    </>
  );
}
