import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Placeholder in the shape of content that is still loading. */
export function Shimmer({ style }: { style?: StyleProp<ViewStyle> }) {
  const [styles, , , isDarkTheme] = useStyles(createStyles);
  const light = isDarkTheme ? 'rgba(255, 255, 255, 0.08)' : 'rgba(255, 255, 255, 0.55)';
  const none = 'rgba(255, 255, 255, 0)';

  return (
    <View aria-hidden style={[styles.block, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, motion.sweep]}>
        <LinearGradient
          style={StyleSheet.absoluteFill}
          colors={[none, light, none]}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
        />
      </Animated.View>
    </View>
  );
}

const motion = css.create({
  sweep: {
    animationName: {
      from: { transform: [{ translateX: '-100%' }] },
      to: { transform: [{ translateX: '100%' }] },
    },
    animationDuration: '2400ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  },
});

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    block: {
      overflow: 'hidden',
      backgroundColor: colors.skeleton,
    },
  });
