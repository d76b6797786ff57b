import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { CarouselHeader } from '@/components/lists/carousel-header';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { isIconName } from '@/theme/icon-names';
import { hs, vs } from '@/theme/metrics';

/** The side of a thumbnail, and the diameter of an avatar. */
export const CARD_SIZE = vs(68);
const GAP = hs(16);

const Gap = () => <View style={styles.gap} />;

interface CardStripProps<Item> {
  title?: string;
  /** As the published file names it. */
  icon?: string;
  onShowAll: () => void;
  items: Item[];
  getKey: (item: Item) => string;
  renderCard: (item: Item, index: number) => ReactElement;
  /** After the last card. */
  end?: ReactElement;
}

/** A heading with a button that shows all, over a horizontal row of cards. */
export function CardStrip<Item>({
  title,
  icon,
  onShowAll,
  items,
  getKey,
  renderCard,
  end,
}: CardStripProps<Item>) {
  return (
    <View style={styles.section}>
      <CarouselHeader title={title} icon={isIconName(icon) ? icon : undefined} onPress={onShowAll} />
      <FlatList
        horizontal
        data={items}
        keyExtractor={getKey}
        renderItem={({ item, index }) => renderCard(item, index)}
        // As many as sections usually have: cards rendered later would move the last one while people press it.
        initialNumToRender={15}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={end && <View style={styles.end}>{end}</View>}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

/** The band below a section. */
export function SectionBand() {
  const [bandStyles] = useStyles(createBandStyles);
  return <View style={bandStyles.band} />;
}

const styles = StyleSheet.create({
  section: { paddingTop: vs(15) },
  cards: { paddingHorizontal: hs(20), paddingVertical: vs(15) },
  gap: { width: GAP },
  end: { marginLeft: GAP },
});

const createBandStyles = (colors: ThemeColors) =>
  StyleSheet.create({ band: { height: vs(10), backgroundColor: colors.myAreaSeparator } });
