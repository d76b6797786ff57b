import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/basics/icon';
import { Shimmer } from '@/components/basics/shimmer';
import { useAppearance } from '@/theme/appearance';
import { hs, vs } from '@/theme/metrics';

import { type CardSize, TEXT_HEIGHT, TEXT_MARGIN } from './card-sizes';
import { useCardWidth } from './use-card-width';

/** Placeholder for a channel's card. */
export function SkeletonCard({ size = 'medium' }: { size?: CardSize }) {
  const { colors } = useAppearance();
  const width = useCardWidth(size);
  return (
    <View style={[styles.card, { width }]}>
      <Shimmer style={styles.picture} />
      <Icon name="more-vertical" size={28} color={colors.skeleton} style={styles.more} />
      <View style={styles.texts}>
        <Shimmer style={[styles.bar, { width: width / 1.5 }]} />
        <Shimmer style={[styles.bar, styles.secondBar, { width: width / 1.2 }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: hs(10) },
  picture: { width: '100%', aspectRatio: 1, borderRadius: 10 },
  more: { position: 'absolute', top: vs(10), right: 0 },
  texts: { height: TEXT_HEIGHT, marginTop: TEXT_MARGIN },
  bar: { height: TEXT_HEIGHT / 3, borderRadius: 10 },
  secondBar: { marginTop: vs(6) },
});
