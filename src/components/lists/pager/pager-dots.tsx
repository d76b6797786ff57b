import { type ColorValue, StyleSheet, View } from 'react-native';

import { BASE_COLORS } from '@/theme/colors';

interface PagerDotsProps {
  count: number;
  /** Counted from 0. */
  page: number;
  color?: ColorValue;
  otherColor?: ColorValue;
}

/** Shows which page is current. Hidden from screen readers: the pages themselves tell them. */
export function PagerDots({
  count,
  page,
  color = BASE_COLORS.whiteBackground,
  otherColor = BASE_COLORS.softGrey,
}: PagerDotsProps) {
  return (
    <View aria-hidden style={styles.dots}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, { backgroundColor: index === page ? color : otherColor }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, pointerEvents: 'none' },
  dot: { width: 7, height: 7, borderRadius: 4 },
});
