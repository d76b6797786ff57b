/*
 * Fills a multi-column list with 10,000 artworks made by repeating a small loaded set. The list is
 * built on mount and again on each pull to refresh, and the column count follows the window width.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { getArtworks } from '@/api/browsing';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { HorizontalSquareCard } from '@/components/cards/artwork-card/horizontal-square-card';
import { LongList } from '@/components/lists/long-list';
import type { Artwork } from '@/models/artwork';

const ARTWORKS = 10_000;

async function loadLongList(): Promise<Artwork[]> {
  const records = (await getArtworks(99)) ?? [];
  // The remainder cycles through the records: with 99 of them, index 99 takes record 0 again. The
  // new `id` must come after the spread, since it replaces the repeated one and keeps the list
  // keys unique, running from 1 to 10,000.
  return Array.from({ length: ARTWORKS }, (_, index) => ({
    ...records[index % records.length],
    id: index + 1,
  }));
}

/** As many works as the longest lists hold; `scripts/bench/grid.ts` scrolls through them. */
export function LongGrid() {
  const { width, height } = useWindowDimensions();
  const [artworks, setArtworks] = useState<Artwork[]>([]);
  const [isRefreshing, setIsRefreshing] = useState(false);

  useEffect(() => void loadLongList().then(setArtworks), []);
  // The flag is raised before the wait and lowered after the new list is set, so the indicator
  // covers the whole load.
  const refresh = async () => {
    setIsRefreshing(true);
    setArtworks(await loadLongList());
    setIsRefreshing(false);
  };

  // Columns are counted at 220 each after taking off 40: a width of 1000 gives 960 / 220, so 4.
  // Below 260 the division floors to 0, and `Math.max` keeps one column.
  return (
    <View style={{ height: height - 100 }}>
      <LongList
        testID="grid"
        data={artworks}
        numColumns={Math.max(1, Math.floor((width - 40) / 220))}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <HorizontalSquareCard {...item} containerStyles={styles.card} />}
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { marginBottom: 20 } });
