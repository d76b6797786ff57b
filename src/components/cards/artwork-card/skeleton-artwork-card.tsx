/*
 * Lays out four shapes for a card whose work isn't loaded yet: a picture block, two text bars and
 * the menu icon. It takes no props and holds no state, so a list can render several.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/basics/icon';
import { Shimmer } from '@/components/basics/shimmer';
import { BASE_COLORS } from '@/theme/colors';

import { ARTWORK_CARD } from './card-size';

/** Placeholder for a work's card. */
export function SkeletonArworkCard() {
  return (
    <View style={styles.card}>
      <Shimmer style={ARTWORK_CARD} />
      <Shimmer style={styles.title} />
      <Shimmer style={styles.subtitle} />
      <Icon name="more-vertical" size={28} color={BASE_COLORS.skeletonItemBackground} style={styles.more} />
    </View>
  );
}

/**
 * The bar widths are fractions of ARTWORK_CARD.width and follow it, while the icon's left offset
 * is fixed.
 */
const styles = StyleSheet.create({
  card: { width: ARTWORK_CARD.width, marginRight: 20 },
  title: { width: ARTWORK_CARD.width / 1.2, height: 16, marginTop: 12, borderRadius: 8 },
  subtitle: { width: ARTWORK_CARD.width / 1.5, height: 16, marginTop: 4, borderRadius: 8 },
  more: { position: 'absolute', top: 10, left: 170 },
});
