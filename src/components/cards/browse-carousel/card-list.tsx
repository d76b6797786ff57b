import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';

export const CARD_GAP = 20;

const Separator = () => <View style={styles.separator} />;

export interface CardListProps<Item> {
  items: Item[];
  getKey: (item: Item) => string;
  cardWidth: number;
  renderCard: (item: Item, index: number) => ReactElement;
  /** After the last card. */
  end?: ReactElement;
}

/** Cards of one width that one swipes through. */
export function CardList<Item>({ items, getKey, cardWidth, renderCard, end }: CardListProps<Item>) {
  const { width } = useDebouncedWindowDimensions();
  return (
    <FlatList
      horizontal
      data={items}
      keyExtractor={getKey}
      renderItem={({ item, index }) => renderCard(item, index)}
      // Else the last card would move away from whoever reaches for it, as those before it come in.
      getItemLayout={(_, index) => ({
        index,
        length: cardWidth,
        offset: CARD_GAP + (cardWidth + CARD_GAP) * index,
      })}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={end}
      ListFooterComponentStyle={styles.end}
      // Only what shows and its neighbours: Home has many rows, and mounts them while people scroll.
      initialNumToRender={Math.ceil(width / (cardWidth + CARD_GAP)) + 1}
      windowSize={3}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: CARD_GAP },
  separator: { width: CARD_GAP },
  end: { marginLeft: CARD_GAP },
});
