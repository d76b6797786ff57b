/*
 * Shows the featured artcasts of the store as a swipeable row of info cards. `CardCarousel`
 * handles the list, the skeletons, the swipe hint and the question of which card is seen; this
 * component supplies the measures and the card. Each card also receives the whole list, not just
 * its own artcast.
 */
import { StyleSheet, View } from 'react-native';

import { ArtcastInfoCard } from '@/components/cards/artcast-info-card/artcast-info-card';
import { SkeletonArtcastInfoCard } from '@/components/cards/artcast-info-card/skeleton-artcast-info-card';
import { ListHeader } from '@/components/lists/list-header/list-header';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { useAppSelector } from '@/store/hooks';
import { LANGUAGE } from '@/strings/translate';
import { vs } from '@/theme/metrics';

import { CardCarousel } from './card-carousel';
import { useLargeCardWidth } from './card-widths';

/**
 * Handed to the carousel as its gap, so it is part of the snapping step: cards 330 wide would snap
 * every 350.
 */
const SEPARATOR_WIDTH = 20;
/** A card counts as seen once it covers this share of the row or is fully visible. */
const VIEWABILITY = { viewAreaCoveragePercentThreshold: 51, minimumViewTime: 100 };

interface ChiefCarouselProps {
  data: DiscoverLayoutItem;
  isRefreshing: boolean;
}

/** The featured artcasts as large cards, each with its works and a button that plays it on a display. */
export function ChiefCarousel({ data, isRefreshing }: ChiefCarouselProps) {
  const { title, subtitle, isCarouselDesign } = data;
  const artcasts = useAppSelector(({ discover }) => discover.artcasts);
  // Joined with `isViewable` below, so a card is told that it isn't viewable as soon as the app
  // leaves the foreground, even though it still sits in the middle of the row.
  const isInBackground = useAppSelector(({ videoPlayer }) => videoPlayer.isAppInBackground);
  // Used for cards and skeletons alike, so the row keeps its measures when the artcasts replace
  // the skeletons.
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
        hintDuration={800}
        viewability={VIEWABILITY}
        needsWorks
        renderCard={(artcast, isViewable, index) => (
          <ArtcastInfoCard
            data={artcast}
            channels={artcasts}
            cardWidth={cardWidth}
            isCarouselDesign={isCarouselDesign}
            isFirstItem={index === 0}
            isViewable={isViewable && !isInBackground}
          />
        )}
        renderSkeleton={(index) => <SkeletonArtcastInfoCard key={index} cardWidth={cardWidth} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ header: { marginVertical: vs(10) } });
