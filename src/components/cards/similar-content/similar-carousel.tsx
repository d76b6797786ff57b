/*
 * Lays out a header and a horizontal list of equally wide cards. The caller supplies the cards
 * through render functions, and one `onMorePress` serves both the header and the closing card.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { SectionHeader } from './section-header';

/**
 * `SIDE` and `GAP` feed both the styles and `getItemLayout`. The two must agree, or the list
 * computes wrong positions.
 */
const SIDE = 20;
const GAP = 22;

const Separator = () => <View style={styles.separator} />;

interface SimilarCarouselProps<Item> {
  items?: Item[];
  title: string;
  subtitle?: string;
  cardWidth: number;
  renderCard: (item: Item, index: number, items: Item[]) => ReactElement;
  /** Opens the full list; also adds a card for it at the end. */
  onMorePress?: () => void;
  /**
   * Used only together with `onMorePress`; without either, the row has no closing card.
   */
  renderMoreCard?: (onPress: () => void) => ReactElement;
}

/** One row of similar content; renders nothing while empty. */
export function SimilarCarousel<Item extends { id: number }>({
  items,
  title,
  subtitle,
  cardWidth,
  renderCard,
  onMorePress,
  renderMoreCard,
}: SimilarCarouselProps<Item>) {
  // Covers undefined as well as an empty list, so the header never stands alone.
  if (!items?.length) return null;
  // An item's offset counts the side padding and the cards and gaps before it. With cards 100
  // wide, item 2 starts at 20 + 122 * 2 = 264.
  return (
    <View>
      <SectionHeader title={title} subtitle={subtitle} onPress={onMorePress} />
      <FlatList
        horizontal
        nestedScrollEnabled
        data={items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => renderCard(item, index, items)}
        getItemLayout={(_, index) => ({
          index,
          length: cardWidth,
          offset: SIDE + (cardWidth + GAP) * index,
        })}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={onMorePress && renderMoreCard?.(onMorePress)}
        ListFooterComponentStyle={styles.more}
        initialNumToRender={4}
        windowSize={9}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

/**
 * Separators appear only between items, so the closing card needs its own margin to keep the same
 * gap.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: SIDE },
  separator: { width: GAP },
  more: { marginLeft: GAP },
});
