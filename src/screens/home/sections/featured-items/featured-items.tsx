/*
 * Draws the featured section of Home from the artcasts in the store: an optional heading, an
 * optional row of story tiles and a carousel of big cards. The store's list is turned into
 * channels once per render, and both rows share the result. The window width decides the card
 * width, the number of story placeholders and how many tiles are rendered at first. The carousel
 * gets its cards and placeholders through render callbacks and reports to each card whether it is
 * viewable.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { ListHeader } from '@/components/lists/list-header/list-header';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { getChannelsForFeaturedCarousel } from '@/models/channel-artworks';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { useAppSelector } from '@/store/hooks';
import { LANGUAGE } from '@/strings/translate';
import { FOR_YOU_PADDING_WIDTH, MAX_CARD_WIDTH, MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { CardCarousel } from '../card-carousel';
import { BigRoundedCard } from './big-rounded-card';
import { SEPARATOR_WIDTH, STORY_SIZE } from './sizes';
import { SkeletonBigRaundedCard, SkeletonStoryFormatCard } from './skeletons';
import { StoryFormatCard } from './story-format-card';

/** A card counts as seen once this part of it has shown for a moment. */
const VIEWABILITY = { itemVisiblePercentThreshold: 51, minimumViewTime: 100 };

/**
 * Defined outside the component so that its identity stays the same; a function created during
 * render would be a new component type each time, and the separators would remount.
 */
const Separator = () => <View style={styles.separator} />;

interface FeaturedItemsProps {
  data: DiscoverLayoutItem;
  isRefreshing: boolean;
}

/** The featured artcasts: small story tiles, and below them large cards that play their films. */
export function FeaturedItems({ data, isRefreshing }: FeaturedItemsProps) {
  const { width } = useDebouncedWindowDimensions();
  const artcasts = useAppSelector(({ discover }) => discover.artcasts);
  // Goes to the tiles and the big cards alike; a story tile can't be pressed until it is true.
  const artcastsLoaded = useAppSelector(({ discover }) => discover.artcastsLoaded);

  const channels = getChannelsForFeaturedCarousel(artcasts);
  const title = data.title?.[LANGUAGE];
  // A window of exactly MAX_SCREEN_WIDTH still counts as narrow. A narrow window of 400 gives
  // cards of 360 - 14 = 346, less FOR_YOU_PADDING_WIDTH.
  const isWide = width > MAX_SCREEN_WIDTH;
  // On a phone the next card peeks in at the side.
  const cardWidth = isWide ? MAX_CARD_WIDTH / 1.5 : 0.9 * width - FOR_YOU_PADDING_WIDTH - SEPARATOR_WIDTH;

  // The stories list first renders as many tiles as fit the window, plus one: if a tile measures
  // 64, a window of 390 holds 390 / 78 = 5, so 6 are rendered. Its placeholders show while there
  // are no channels, whatever artcastsLoaded says.
  return (
    <View>
      {title ? (
        <ListHeader title={title} boldTitle={data.boldTitle} noMore containerStyles={styles.header} />
      ) : null}
      {data.isStoriesCarouselVisible && (
        <FlatList
          horizontal
          data={channels}
          keyExtractor={({ id }) => `featured-item-${id}`}
          initialNumToRender={Math.ceil(width / (STORY_SIZE + SEPARATOR_WIDTH)) + 1}
          renderItem={({ item }) => <StoryFormatCard data={item} artcastsLoaded={artcastsLoaded} />}
          ItemSeparatorComponent={Separator}
          ListEmptyComponent={
            <View style={styles.skeletons}>
              {Array.from({ length: isWide ? 12 : 6 }, (_, index) => (
                <SkeletonStoryFormatCard key={index} />
              ))}
            </View>
          }
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={styles.stories}
          contentContainerStyle={styles.content}
        />
      )}
      <CardCarousel
        channels={channels}
        cardWidth={cardWidth}
        gap={SEPARATOR_WIDTH}
        isRefreshing={isRefreshing}
        viewability={VIEWABILITY}
        renderCard={(channel, isViewable) => (
          <BigRoundedCard
            data={channel}
            cardWidth={cardWidth}
            isViewable={isViewable}
            artcastsLoaded={artcastsLoaded}
          />
        )}
        renderSkeleton={(index) => <SkeletonBigRaundedCard key={index} width={cardWidth} />}
        style={styles.carousel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginTop: 10, paddingTop: 0, paddingBottom: 6 },
  stories: { marginTop: vs(6) },
  carousel: { marginTop: 21 },
  content: { paddingHorizontal: FOR_YOU_PADDING_WIDTH },
  separator: { width: SEPARATOR_WIDTH },
  skeletons: { flexDirection: 'row' },
});
