/*
 * Configures BrowseCarousel for artcasts: it supplies the request, the keys, the cards and the
 * route that lists all of them. The carousel passes in the limit from the layout, or its default
 * of 15, and keeps the answer itself.
 */
import { getArtcasts } from '@/api/browsing';
import { ArtcastCard } from '@/components/cards/channel-card/artcast-card';
import { FIXED_WIDTHS } from '@/components/cards/channel-card/card-sizes';
import { MoreCard } from '@/components/cards/channel-card/more-card';
import { SkeletonCard } from '@/components/cards/channel-card/skeleton-card';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { translate } from '@/strings/translate';

import { BrowseCarousel } from './browse-carousel';

/** Featured artcasts, on Home and on the overview of Search. */
export function ArtcastsList({ data }: { data: DiscoverLayoutItem }) {
  // The cardWidth has to match the medium card, as the list computes its scroll offsets from it
  // instead of measuring.
  return (
    <BrowseCarousel
      data={data}
      load={(limit) => getArtcasts(limit, 0, 2)}
      route="SearchArtcasts"
      getKey={({ id }) => `artcast-${id}`}
      cardWidth={FIXED_WIDTHS.medium}
      renderCard={(artcast) => <ArtcastCard data={artcast} size="medium" from={translate('from').overview} />}
      renderMoreCard={(onPress) => <MoreCard size="medium" onPress={onPress} />}
      renderSkeleton={(index) => <SkeletonCard key={index} size="medium" />}
      skeletonInset={10}
    />
  );
}
