import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { Icon } from './icon';
import { useDidUpdate } from '@/hooks/use-did-update';
import { useAppearance } from '@/theme/appearance';
import { BASE_COLORS } from '@/theme/colors';
import { vs } from '@/theme/metrics';

interface AnimatedFavoriteIconProps {
  isFavorite: boolean;
  /** The saved icon's colour; the accent when absent. */
  activeColor?: string;
  inactiveColor?: string;
  size?: number;
  iconStyle?: StyleProp<TextStyle>;
}

/** An artwork's bookmark icon: pulses when saved, shakes when removed. */
export function AnimatedFavoriteIcon({
  isFavorite,
  activeColor,
  inactiveColor = BASE_COLORS.whiteText,
  size = vs(28),
  iconStyle,
}: AnimatedFavoriteIconProps) {
  const { accentColor } = useAppearance();
  const shake = useSharedValue(0);
  const burst = useSharedValue(0);

  useDidUpdate(() => {
    shake.set(0);
    shake.set(withRepeat(withTiming(1, { duration: 250 }), 2, true));
    burst.set(isFavorite ? withTiming(1, { duration: 400 }) : 0);
  }, [isFavorite]);

  const mainStyle = useAnimatedStyle(() => {
    const at = (middle: number, end: number, start = 0) =>
      interpolate(shake.get(), [0, 0.5, 1], [start, middle, end]);
    return {
      transform: isFavorite
        ? [{ scale: at(0.9, 1.1, 1) }]
        : [{ translateX: at(-3, 3) }, { rotate: `${at(-5, 5)}deg` }],
    };
  });
  const copyStyle = useAnimatedStyle(() => ({
    opacity: interpolate(burst.get(), [0, 0.25, 0.9, 1], [0, 1, 0, 0]),
    transform: [{ scale: interpolate(burst.get(), [0, 0.9, 1], [1, 5, 1]) }],
  }));

  const icon = (
    <Icon
      name={isFavorite ? 'saved' : 'bookmark'}
      size={size}
      color={isFavorite ? (activeColor ?? accentColor) : inactiveColor}
      style={[styles.icon, iconStyle]}
    />
  );
  return (
    <View>
      <Animated.View style={mainStyle}>{icon}</Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, styles.copy, copyStyle]}>{icon}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  copy: { pointerEvents: 'none' },
  icon: {
    padding: vs(5),
    textAlign: 'center',
    overflow: 'visible',
    textShadowColor: 'rgba(35 ,31 ,32, 0.3)',
    textShadowRadius: 5,
    textShadowOffset: { width: 0, height: 2 },
  },
});
