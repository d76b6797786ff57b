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
  /** Rendered in place of the cards while there are none. */
  empty?: ReactElement;
  /** Rendered after the last card. */
  end?: ReactElement;
}

/** A horizontal list of cards of equal width. */
export function CardList<Item>({ items, getKey, cardWidth, renderCard, empty, end }: CardListProps<Item>) {
  const { width } = useDebouncedWindowDimensions();
  return (
    <FlatList
      horizontal
      data={items}
      keyExtractor={getKey}
      renderItem={({ item, index }) => renderCard(item, index)}
      // Without known sizes the end would move away while people scroll to it, as further cards render.
      getItemLayout={(_, index) => ({
        index,
        length: cardWidth,
        offset: CARD_GAP + (cardWidth + CARD_GAP) * index,
      })}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={empty}
      ListFooterComponent={end}
      ListFooterComponentStyle={styles.end}
      // Renders the visible cards, then their neighbours: Home mounts many rows during scrolling.
      initialNumToRender={Math.ceil(width / (cardWidth + CARD_GAP))}
      windowSize={3}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: CARD_GAP },
  separator: { width: CARD_GAP },
  end: { marginLeft: CARD_GAP },
});
