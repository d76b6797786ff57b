/*
 * Configures BrowseCarousel for artworks: the carousel loads and holds the works, and this
 * component turns them into cards. A press pushes the pager with the pressed work, its index and
 * the whole loaded list, so that the index fits the list it comes with.
 */
import { getAllArtworks } from '@/api/browsing';
import { ARTWORK_CARD } from '@/components/cards/artwork-card/card-size';
import { HorizontalSquareCard } from '@/components/cards/artwork-card/horizontal-square-card';
import { ShowMoreCard } from '@/components/cards/artwork-card/show-more-card';
import { SkeletonArworkCard } from '@/components/cards/artwork-card/skeleton-artwork-card';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';

import { BrowseCarousel } from './browse-carousel';

/** Works of the market, on Home and on the overview of Search. */
export function ArworksList({ data }: { data: DiscoverLayoutItem }) {
  // Read once because both the card and the pager it opens receive it. The skeletonInset of 20
  // below equals the list's own padding, so the placeholders start where the cards will.
  const from = translate('from').overview;
  return (
    <BrowseCarousel
      data={data}
      load={(limit) => getAllArtworks(limit)}
      route="SearchArtworks"
      getKey={({ id }) => `artwork-${id}`}
      cardWidth={ARTWORK_CARD.width}
      renderCard={(artwork, index, artworks) => (
        <HorizontalSquareCard
          {...artwork}
          from={from}
          onPress={() => NavigationService.push('ArtworksCarousel', { data: artwork, artworks, index, from })}
        />
      )}
      renderMoreCard={(onPress) => <ShowMoreCard onPress={onPress} />}
      renderSkeleton={(index) => <SkeletonArworkCard key={index} />}
      skeletonInset={20}
    />
  );
}
