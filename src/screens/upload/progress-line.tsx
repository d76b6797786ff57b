/*
 * Draws a thin track with a bar whose width is the given percentage, and reports the same number
 * to screen readers. It doesn't limit the number, so callers pass 0 to 100.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** A progress bar that animates to each new value. */
export function ProgressLine({ label, percent }: { label: string; percent: number }) {
  const [styles] = useStyles(createStyles);
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={styles.track}
    >
      <Animated.View
        style={[
          styles.bar,
          { width: `${percent}%`, transitionProperty: 'width', transitionDuration: '250ms' },
        ]}
      />
    </View>
  );
}

/**
 * The bar has square corners itself; the track's hidden overflow cuts it to the rounded ends.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    track: {
      width: '100%',
      height: 4,
      borderRadius: 2,
      overflow: 'hidden',
      backgroundColor: colors.tabBarTopBorder,
    },
    bar: { height: '100%', backgroundColor: colors.accentColor },
  });
