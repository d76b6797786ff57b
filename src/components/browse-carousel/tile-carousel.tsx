/*
 * Draws a heading over a horizontal row of tiles whose width follows the window. The tiles come
 * from the `items` prop, while `load` hands none back: it fills the shared store, and the row
 * changes once the parent passes the new items down. Loading starts on mount if there are no items
 * yet, and again when `isRefresh` turns true. Until items arrive, skeletons of the same width
 * stand in, unless `hasPlaceholder` is off.
 */
import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ListHeader } from '@/components/list-header/list-header';
import { SkeletonListHeader } from '@/components/list-header/skeleton-list-header';
import { SkeletonTile } from '@/components/picture-tile/skeleton-tile';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useDidUpdate } from '@/hooks/use-did-update';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { LANGUAGE, translate } from '@/strings/translate';
import { MAX_SCREEN_WIDTH, MAX_THEME_CARD_WIDTH } from '@/theme/metrics';

/**
 * Padding, separators and the end tile's margin share this value, and `getTileWidth` and
 * `getItemLayout` count on it.
 */
const GAP = 20;
const SKELETONS = 6;

/** On phones two tiles show, and the edge of a third. */
const getTileWidth = (windowWidth: number) =>
  windowWidth > MAX_SCREEN_WIDTH ? MAX_THEME_CARD_WIDTH : (windowWidth - 3 * GAP) / 2.1;

const Separator = () => <View style={styles.separator} />;

interface TileCarouselProps<Item> {
  /** The published record of the section. */
  data: DiscoverLayoutItem;
  items: Item[];
  /** Brings the items into the store, which many screens share. */
  load: () => Promise<void>;
  /** The page around it is loading anew. */
  isRefresh: boolean;
  /** Holds the items' place until there are any. */
  hasPlaceholder?: boolean;
  hasBoldTitle?: boolean;
  /** Shows them all. */
  onShowAll?: () => void;
  getKey: (item: Item) => string;
  renderTile: (item: Item, width: number) => ReactElement;
  renderEnd?: (width: number) => ReactElement;
}

/** Subjects to choose from, as pictures in a row. */
export function TileCarousel<Item>({
  data: { title, subtitle },
  items,
  load,
  isRefresh,
  hasPlaceholder = true,
  hasBoldTitle = true,
  onShowAll,
  getKey,
  renderTile,
  renderEnd,
}: TileCarouselProps<Item>) {
  const { width: windowWidth } = useDebouncedWindowDimensions();
  // A phone window of 390 gives (390 - 60) / 2.1, about 157: two tiles and three gaps take 374,
  // which leaves 16 for the third tile.
  const width = getTileWidth(windowWidth);
  const subtitleText = subtitle?.[LANGUAGE];

  const isEmpty = items.length === 0;
  // An effect event sees the current `isEmpty` and `load` without being a dependency, so the
  // effect below can run on mount alone.
  const loadFirst = useEffectEvent(() => {
    if (isEmpty) void load();
  });
  useEffect(() => loadFirst(), []);
  // Unlike the first load, this one also runs when there are items. The change back to false loads
  // nothing.
  useDidUpdate(() => isRefresh && void load(), [isRefresh]);

  // Without the placeholder an empty row still shows its heading and the end tile.
  if (isEmpty && hasPlaceholder) {
    return (
      <View>
        <SkeletonListHeader subtitleVisible={Boolean(subtitleText)} />
        <View style={styles.skeletons}>
          {Array.from({ length: SKELETONS }, (_, index) => (
            <SkeletonTile key={index} width={width} />
          ))}
        </View>
      </View>
    );
  }
  return (
    <View>
      <ListHeader
        title={title?.[LANGUAGE]}
        subtitle={subtitleText}
        boldTitle={hasBoldTitle}
        buttonText={translate('buttons').showAll}
        noMore={!onShowAll}
        onPress={onShowAll}
      />
      <FlatList
        horizontal
        data={items}
        keyExtractor={getKey}
        renderItem={({ item }) => renderTile(item, width)}
        getItemLayout={(_, index) => ({ index, length: width, offset: GAP + (width + GAP) * index })}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={renderEnd?.(width)}
        ListFooterComponentStyle={styles.end}
        initialNumToRender={6}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: GAP },
  separator: { width: GAP },
  end: { marginLeft: GAP },
  skeletons: { flexDirection: 'row', overflow: 'hidden' },
});
