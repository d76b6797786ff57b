/*
 * Draws artcasts at random offsets, shows them as a grid of two rows, and hands each card the rest
 * of the random order. The window's width decides the columns, and these decide how many offsets
 * are drawn. Shimmers of the cards' width fill the grid while it loads, and also when nothing
 * could be drawn.
 */
import { StyleSheet, View } from 'react-native';

import { getArtcasts } from '@/api/browsing';
import { Shimmer } from '@/components/basics/shimmer';
import { ListHeader } from '@/components/lists/list-header/list-header';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import type { Channel } from '@/models/channel';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { generateRandomNumbersArray } from '@/models/random-order';
import { LANGUAGE } from '@/strings/translate';
import { FOR_YOU_PADDING_WIDTH, MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { useContent, useRefreshCount } from './use-content';
import { VERTICAL_CARD, VerticalArtcastCard } from './vertical-artcast-card';

const GAP = 20;
const ROWS = 2;

interface DrawnArtcast {
  artcast: Channel;
  /** Its own offset in the list, then those drawn after it, with which the tour continues. */
  randomOffsets: number[];
}

/**
 * Sends the first `amount` requests at once. `Promise.all` keeps their order, so `place` is the
 * position of each answer's offset; one rejection rejects the whole draw.
 */
async function drawArtcasts(amount: number): Promise<DrawnArtcast[] | undefined> {
  const offsets = generateRandomNumbersArray() ?? [];
  const answers = await Promise.all(offsets.slice(0, amount).map((offset) => getArtcasts(1, offset, 2)));
  // An undefined answer adds no card and doesn't shift the others: with offsets 7, 3, 9 and no
  // answer for 3, the card from 9 still gets the order from 9 onwards.
  const drawn = answers.flatMap((artcasts = [], place) =>
    artcasts.map((artcast) => ({ artcast, randomOffsets: offsets.slice(place) })),
  );
  return drawn.length ? drawn : undefined;
}

interface VerticalArtcastsProps {
  data: DiscoverLayoutItem;
  isRefreshing: boolean;
}

/** Random featured artcasts, drawn again at every refresh. */
export function VerticalArtcasts({ data, isRefreshing }: VerticalArtcastsProps) {
  const { width } = useDebouncedWindowDimensions();
  const columns = width > MAX_SCREEN_WIDTH ? 4 : 2;
  // Paddings and gaps come off before the division: 4 columns have 3 gaps, 60 in all, and 2
  // columns have one of 20.
  const cardWidth = (width - 2 * FOR_YOU_PADDING_WIDTH - GAP * (columns - 1)) / columns;
  const refreshes = useRefreshCount(isRefreshing);
  // The key joins both reasons to draw again. At refresh count 1, a window that grows past the
  // limit turns "2 1" into "4 1", as 8 cards are needed instead of 4.
  const { content: drawn = [], isLoading } = useContent(
    () => drawArtcasts(ROWS * columns),
    `${columns} ${refreshes}`,
  );

  return (
    <View>
      <ListHeader title={data.title?.[LANGUAGE]} subtitle={data.subtitle?.[LANGUAGE]} boldTitle noMore />
      <View style={styles.grid}>
        {isLoading || !drawn.length
          ? Array.from({ length: ROWS * columns }, (_, index) => (
              <Shimmer key={index} style={[VERTICAL_CARD, { width: cardWidth }]} />
            ))
          : drawn.map(({ artcast, randomOffsets }) => (
              <VerticalArtcastCard
                key={artcast.id}
                data={artcast}
                cardWidth={cardWidth}
                randomOffsets={randomOffsets}
              />
            ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    gap: GAP,
    paddingHorizontal: FOR_YOU_PADDING_WIDTH,
  },
});
