import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ListHeader } from '@/components/list-header/list-header';
import { SkeletonListHeader } from '@/components/list-header/skeleton-list-header';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { LANGUAGE, translate } from '@/strings/translate';
import type { IconName } from '@/theme/icon-names';

const SKELETONS = 6;
export const CARD_GAP = 20;

const Separator = () => <View style={styles.separator} />;

export interface CardRowProps<Item> {
  /** The published record of the section. */
  data: DiscoverLayoutItem;
  items: Item[];
  getKey: (item: Item) => string;
  cardWidth: number;
  renderCard: (item: Item, index: number) => ReactElement;
  /** Holds the cards' place while there are none. */
  renderSkeleton?: (index: number) => ReactElement;
  /** What the first placeholder needs beside its own margin to stand where the first card will. */
  skeletonInset?: number;
  /** After the last card. */
  end?: ReactElement;
  hasBoldTitle?: boolean;
  icon?: IconName;
  buttonText?: string;
  /** Shows all of them: the way from the title and from the button beside it. */
  onShowAll?: () => void;
  hasButton?: boolean;
}

/** A section of Home or Search: a heading over cards that one swipes through. */
export function CardRow<Item>({
  data,
  items,
  getKey,
  cardWidth,
  renderCard,
  renderSkeleton,
  skeletonInset = 0,
  end,
  hasBoldTitle = true,
  icon,
  buttonText = translate('buttons').showAll,
  onShowAll,
  hasButton = Boolean(onShowAll),
}: CardRowProps<Item>) {
  const { width } = useDebouncedWindowDimensions();
  const subtitle = data.subtitle?.[LANGUAGE];
  if (!items.length && renderSkeleton) {
    return (
      <View>
        <SkeletonListHeader subtitleVisible={Boolean(subtitle)} />
        <View style={[styles.skeletons, { paddingLeft: skeletonInset }]}>
          {Array.from({ length: SKELETONS }, (_, index) => renderSkeleton(index))}
        </View>
      </View>
    );
  }
  return (
    <View>
      <ListHeader
        title={data.title?.[LANGUAGE]}
        subtitle={subtitle}
        boldTitle={hasBoldTitle}
        buttonText={buttonText}
        icon={icon}
        noMore={!hasButton}
        onPress={onShowAll}
      />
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
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: CARD_GAP },
  separator: { width: CARD_GAP },
  end: { marginLeft: CARD_GAP },
  skeletons: { flexDirection: 'row', overflow: 'hidden' },
});
