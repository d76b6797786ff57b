/*
 * Shows up to two rows, recently played channels and then artworks, both fed by one hook that also
 * supplies their titles. A row without items is left out, so with neither the section draws
 * nothing. The rows share the layout's icon and button text, and both lead to the same full list.
 */
import { ARTWORK_CARD } from '@/components/cards/artwork-card/card-size';
import { HorizontalSquareCard } from '@/components/cards/artwork-card/horizontal-square-card';
import { CardRow } from '@/components/cards/browse-carousel/card-row';
import { FIXED_WIDTHS } from '@/components/cards/channel-card/card-sizes';
import { RecentChannelCard } from '@/components/cards/recently-played/recent-channel-card';
import { useRecentlyPlayed } from '@/components/cards/recently-played/use-recently-played';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { NavigationService } from '@/routes/navigation-service';
import { LANGUAGE } from '@/strings/translate';
import { isIconName } from '@/theme/icon-names';

const showAll = () => NavigationService.navigate('RecentlyPlayedContent');

/** What was played last, here or on a display. */
export function RecentlyPlayed({ data }: { data: DiscoverLayoutItem }) {
  const { artworks, channels, artworksTitle, channelsTitle } = useRecentlyPlayed(data);
  // An icon name from the layout that the app doesn't know becomes undefined, and the row gets no
  // icon.
  const icon = isIconName(data.icon) ? data.icon : undefined;
  // Each row gets a copy of the layout item whose title is replaced, so the shared record stays
  // untouched. The hook's titles are ready for display, hence the wrapping under the current
  // language that the row's data expects. An artwork card also receives the whole list besides its
  // own artwork.
  return (
    <>
      {channels.length > 0 && (
        <CardRow
          data={{ ...data, title: { [LANGUAGE]: channelsTitle } }}
          items={channels}
          getKey={({ id }) => `channel-${id}`}
          cardWidth={FIXED_WIDTHS.medium}
          renderCard={(channel) => <RecentChannelCard data={channel} />}
          icon={icon}
          buttonText={data.buttonText?.[LANGUAGE]}
          onShowAll={showAll}
        />
      )}
      {artworks.length > 0 && (
        <CardRow
          data={{ ...data, title: { [LANGUAGE]: artworksTitle } }}
          items={artworks}
          getKey={({ id }) => `artwork-${id}`}
          cardWidth={ARTWORK_CARD.width}
          renderCard={(artwork) => <HorizontalSquareCard {...artwork} artworks={artworks} />}
          icon={icon}
          buttonText={data.buttonText?.[LANGUAGE]}
          onShowAll={showAll}
        />
      )}
    </>
  );
}
