/*
 * Draws the placeholders for the story tiles and the big cards, with sizes taken from the same
 * constants as the real ones so that little shifts when content replaces them.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/basics/icon';
import { Shimmer } from '@/components/basics/shimmer';
import { useAppearance } from '@/theme/appearance';

import { CARD_ASPECT_RATIO, SEPARATOR_WIDTH, STORY_SIZE } from './sizes';

export function SkeletonStoryFormatCard() {
  return <Shimmer style={styles.tile} />;
}

/**
 * The caller sets the width and the height follows from the aspect ratio: 234 wide gives 234 /
 * 0.65 = 360 high.
 */
export function SkeletonBigRaundedCard({ width }: { width: number }) {
  const { colors } = useAppearance();
  // Shared by the three text bars; each adds its own width after it in the style array.
  const bar = [styles.bar, { backgroundColor: colors.background }];
  return (
    <View style={[styles.card, { width }]}>
      <Shimmer style={styles.picture} />
      <Icon name="more-vertical" size={28} color={colors.background} style={styles.more} />
      <View style={styles.texts}>
        <View style={[bar, styles.label]} />
        <View style={[bar, styles.name]} />
        <View style={[bar, styles.details]} />
      </View>
    </View>
  );
}

/**
 * The right margins make the gaps, because a list draws no separators between the children of its
 * empty component.
 */
const styles = StyleSheet.create({
  tile: { width: STORY_SIZE, height: STORY_SIZE, marginRight: SEPARATOR_WIDTH, borderRadius: 10 },
  card: { aspectRatio: CARD_ASPECT_RATIO, marginRight: SEPARATOR_WIDTH },
  picture: { flex: 1, borderRadius: 10 },
  more: { position: 'absolute', top: 20, right: SEPARATOR_WIDTH + 2, opacity: 0.5 },
  texts: { position: 'absolute', left: 20, right: 0, bottom: 20, gap: 10 },
  bar: { height: 16, borderRadius: 8, opacity: 0.5 },
  label: { width: '16%' },
  name: { width: '70%' },
  details: { width: '50%' },
});
