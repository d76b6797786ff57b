/*
 * Lays the section's guides out in a horizontal row under a header and scrolls it one card at a
 * time on a timer. Card width and gap decide both the layout and the scroll distance, so each step
 * ends at the start of a card. The skeleton uses the same width and shape, which keeps the page
 * from jumping when the guides arrive.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Shimmer } from '@/components/basics/shimmer';
import { ListHeader } from '@/components/lists/list-header/list-header';
import { SkeletonListHeader } from '@/components/lists/list-header/skeleton-list-header';
import { useAutoAdvance } from '@/hooks/use-auto-advance';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { FOR_YOU_PADDING_WIDTH, MAX_GET_STARTED_ITEM_WIDTH, MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { CarouselSlide, SLIDE } from './carousel-slide';
import { getSectionGuides, type Guide, type GuidesFile, hasCard } from './guides';

/**
 * Also the margin on each side in the card's width and part of each scroll step; all three have to
 * agree.
 */
const CAROUSEL_SEPARATOR_WIDTH = 20;
const SKELETONS = [0, 1, 2];

/**
 * A window 400 wide, if not above the maximum, gives a card of 360. Wider ones get a fixed card
 * width.
 */
function useCardWidth() {
  const { width } = useDebouncedWindowDimensions();
  const isWide = width > MAX_SCREEN_WIDTH;
  return { isWide, cardWidth: isWide ? MAX_GET_STARTED_ITEM_WIDTH : width - 2 * CAROUSEL_SEPARATOR_WIDTH };
}

/** Keeps the section's room while the guides load. */
export function SkeletonGuidesSection() {
  const { cardWidth } = useCardWidth();
  return (
    <View>
      <SkeletonListHeader />
      <View style={[styles.cards, styles.skeletons]}>
        {SKELETONS.map((key) => (
          <Shimmer key={key} style={[SLIDE, { width: cardWidth }]} />
        ))}
      </View>
    </View>
  );
}

interface GuidesSectionProps {
  file: GuidesFile;
  /** Time between two steps, in milliseconds. */
  autoScrollInterval: number;
  /** Nothing covers the cards. */
  isInFront: boolean;
  onMore: () => void;
  onGuidePress: (guide: Guide) => void;
}

/** The guides in a row that advances by itself. */
export function GuidesSection({
  file,
  autoScrollInterval,
  isInFront,
  onMore,
  onGuidePress,
}: GuidesSectionProps) {
  const { isWide, cardWidth } = useCardWidth();
  const list = useRef<ScrollView>(null);
  // A ref, since a step scrolls the row directly and needs no render.
  const position = useRef(0);

  // The section's choice comes first and the card check second, so a chosen guide without a card
  // leaves the row shorter and isn't replaced.
  const guides = getSectionGuides(file.data ?? []).filter(hasCard);
  // Counts its own steps, wherever a finger has dragged the row. With five cards 360 wide,
  // position 1 scrolls to 380, and after 4 the remainder leads back to 0.
  const advance = () => {
    position.current = (position.current + 1) % guides.length;
    const x = position.current * (cardWidth + CAROUSEL_SEPARATOR_WIDTH);
    list.current?.scrollTo({ x, animated: true });
  };
  // Wide windows don't advance. The check for guides also keeps `advance` from taking a remainder
  // by zero, which would make the position NaN for good.
  const fingers = useAutoAdvance(advance, autoScrollInterval, isInFront && !isWide && guides.length > 0);

  return (
    <View>
      <ListHeader
        title={file.title}
        subtitle={file.subtitle}
        boldTitle={file.boldTitle}
        buttonText={file.buttonText}
        noMore={!file.buttonText}
        onPress={onMore}
      />
      <ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        {...fingers}
        contentContainerStyle={styles.cards}
      >
        {guides.map((guide, index) => (
          <CarouselSlide
            key={index}
            data={guide}
            label={`${file.title ?? ''} ${index + 1}`}
            cardWidth={cardWidth}
            onPress={() => onGuidePress(guide)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Both rows share `cards`; the skeleton is a plain view, so it has to set the direction and cut
 * off what overflows, which the horizontal scroll view does by itself.
 */
const styles = StyleSheet.create({
  cards: { gap: CAROUSEL_SEPARATOR_WIDTH, paddingHorizontal: FOR_YOU_PADDING_WIDTH, paddingBottom: 8 },
  skeletons: { flexDirection: 'row', overflow: 'hidden' },
});
