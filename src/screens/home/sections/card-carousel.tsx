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
 * Scroll snapping for browsers, which ignore `snapToInterval`. Off until the first touch: it would block the
 * swipe hint.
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
  /** How long the swipe hint keeps the row aside, in milliseconds. */
  hintDuration?: number;
  /** When a card counts as seen. */
  viewability: ViewabilityConfig;
  /** The cards show their channels' works, which Home may not have loaded. */
  needsWorks?: boolean;
  renderCard: (channel: Channel, isViewable: boolean, index: number) => ReactElement;
  renderSkeleton: (index: number) => ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** A carousel of large cards. Tells each card whether it is visible, and shows the swipe hint on the first. */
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
  // Off until the next touch: snapping would also interrupt the hint's way back.
  if (showHint && isSnapping) setIsSnapping(false);
  // FlatList doesn't accept another `onViewableItemsChanged` after mounting.
  const [noteSeen] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken[] }) =>
        setSeen(viewableItems.map(({ index }) => index)),
  );
  // The visible cards and the one after each.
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
      // Only visible cards: with their neighbours, mounting the section takes longer than a frame.
      initialNumToRender={Math.ceil(width / step)}
      windowSize={3}
      viewabilityConfig={viewability}
      onViewableItemsChanged={noteSeen}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[style, isSnapping && browserSnapping.list]}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: FOR_YOU_PADDING_WIDTH },
  skeletons: { flexDirection: 'row' },
});
