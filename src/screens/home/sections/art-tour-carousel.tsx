/*
 * Shows the featured artcasts of the store as a horizontal row of story cards under a header. It
 * requests no list of its own: the section's record supplies only the header's texts.
 * `CardCarousel` works out which card is seen and hands that to each card through `renderCard`; as
 * long as the store's list is empty, it draws the skeletons instead.
 */
import { StyleSheet, View } from 'react-native';

import { ListHeader } from '@/components/lists/list-header/list-header';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { useAppSelector } from '@/store/hooks';
import { LANGUAGE } from '@/strings/translate';
import { vs } from '@/theme/metrics';

import { ArtTourCard } from '../art-tour-card/art-tour-card';
import { SEPARATOR_WIDTH } from '../art-tour-card/look';
import { SkeletonArtTourCard } from '../art-tour-card/skeleton-art-tour-card';
import { CardCarousel } from './card-carousel';
import { useLargeCardWidth } from './card-widths';

/** A card counts as seen once it covers this share of the row or is fully visible. */
const VIEWABILITY = { viewAreaCoveragePercentThreshold: 51, minimumViewTime: 100 };

interface ArtTourCarouselProps {
  data: DiscoverLayoutItem;
  isRefreshing: boolean;
}

/** The featured artcasts as stories. */
export function ArtTourCarousel({ data: { title, subtitle }, isRefreshing }: ArtTourCarouselProps) {
  const artcasts = useAppSelector(({ discover }) => discover.artcasts);
  // The carousel, the cards and the skeletons must share this width: the carousel computes offsets
  // and snapping from it plus the gap, so a card drawn wider or narrower would no longer line up
  // with them.
  const cardWidth = useLargeCardWidth();

  return (
    <View>
      <ListHeader
        title={title?.[LANGUAGE]}
        subtitle={subtitle?.[LANGUAGE]}
        boldTitle
        noMore
        containerStyles={styles.header}
      />
      <CardCarousel
        channels={artcasts}
        cardWidth={cardWidth}
        gap={SEPARATOR_WIDTH}
        isRefreshing={isRefreshing}
        viewability={VIEWABILITY}
        needsWorks
        renderCard={(artcast, isViewable) => (
          <ArtTourCard data={artcast} cardWidth={cardWidth} isArtcastViewable={isViewable} />
        )}
        renderSkeleton={(index) => <SkeletonArtTourCard key={index} cardWidth={cardWidth} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ header: { marginVertical: vs(10) } });
