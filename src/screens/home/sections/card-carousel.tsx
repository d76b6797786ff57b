import { type ReactElement, useRef, useState } from 'react';
import {
  FlatList,
  type StyleProp,
  StyleSheet,
  View,
  type ViewabilityConfig,
  type ViewStyle,
  type ViewToken,
} from 'react-native';

import { HorizontalCarouselHint } from '../horizontal-carousel-hint/horizontal-carousel-hint';
import { useSwipeHint } from '../horizontal-carousel-hint/use-swipe-hint';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import type { Channel } from '@/models/channel';
import { FOR_YOU_PADDING_WIDTH } from '@/theme/metrics';

import { useIsSectionInView } from '../section-in-view';
import { useFullArtcasts } from './use-full-artcasts';

const SKELETONS = 6;

/**
 * Browsers know no `snapToInterval` but snap by style. They would also hold back the card that gives way for the
 * hint, so they begin with the first touch.
 */
const browserSnapping = {
  list: { scrollSnapType: 'x mandatory', scrollPaddingLeft: FOR_YOU_PADDING_WIDTH },
  card: { scrollSnapAlign: 'start' },
} as { list: ViewStyle; card: ViewStyle };

interface CardCarouselProps {
  channels: Channel[];
  cardWidth: number;
  /** Between two cards. */
  gap: number;
  isRefreshing: boolean;
  /** How long the row gives way to show that it goes on, in milliseconds. */
  hintDuration?: number;
  /** When a card counts as seen. */
  viewability: ViewabilityConfig;
  /** The cards show the works of their channels, which Home may hold without any. */
  needsWorks?: boolean;
  renderCard: (channel: Channel, isViewable: boolean, index: number) => ReactElement;
  renderSkeleton: (index: number) => ReactElement;
  style?: StyleProp<ViewStyle>;
}

/**
 * Large cards that one swipes through. Each knows whether the person sees it, and the first shows for a moment that
 * there are more.
 */
export function CardCarousel({
  channels,
  cardWidth,
  gap,
  isRefreshing,
  hintDuration,
  viewability,
  needsWorks = false,
  renderCard,
  renderSkeleton,
  style,
}: CardCarouselProps) {
  const isInView = useIsSectionInView();
  const list = useRef<FlatList<Channel>>(null);
  const { width } = useDebouncedWindowDimensions();
  const step = cardWidth + gap;
  const showHint = useSwipeHint(list, {
    hasItems: channels.length > 0,
    isRefreshing,
    step,
    returnDelay: hintDuration,
  });
  const [seen, setSeen] = useState<readonly (number | null)[]>([]);
  const [isSnapping, setIsSnapping] = useState(false);
  // Until the next touch: snapping would cut short the way back, too.
  if (showHint && isSnapping) setIsSnapping(false);
  // The list takes this function once and for all.
  const [noteSeen] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken[] }) =>
        setSeen(viewableItems.map(({ index }) => index)),
  );
  // With those that come next.
  const near = needsWorks && isInView ? seen.flatMap((index) => [index ?? 0, (index ?? 0) + 1]) : [];
  useFullArtcasts(channels.filter((_, index) => near.includes(index)));

  return (
    <FlatList
      ref={list}
      horizontal
      data={channels}
      keyExtractor={({ id }) => `channel-${id}`}
      renderItem={({ item, index }) => (
        <View style={browserSnapping.card}>
          {renderCard(item, isInView && seen.includes(index), index)}
          {index === 0 && <HorizontalCarouselHint showHint={showHint} />}
        </View>
      )}
      getItemLayout={(_, index) => ({
        index,
        length: cardWidth,
        offset: step * index + FOR_YOU_PADDING_WIDTH,
      })}
      ItemSeparatorComponent={() => <View style={{ width: gap }} />}
      ListEmptyComponent={
        <View style={styles.skeletons}>
          {Array.from({ length: SKELETONS }, (_, index) => renderSkeleton(index))}
        </View>
      }
      onTouchStart={() => setIsSnapping(true)}
      snapToInterval={step}
      decelerationRate="fast"
      initialNumToRender={Math.ceil(width / step) + 1}
      windowSize={3}
      viewabilityConfig={viewability}
      onViewableItemsChanged={noteSeen}
      showsHorizontalScrollIndicator={false}
      style={[style, isSnapping && browserSnapping.list]}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: FOR_YOU_PADDING_WIDTH },
  skeletons: { flexDirection: 'row' },
});
