import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

interface FadingProps {
  isGone: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fades out slowly and returns at once. Can't be pressed or focused while hidden. */
export const Fading = ({ isGone, style, children }: FadingProps) => (
  <Animated.View inert={isGone} aria-hidden={isGone} style={[style, isGone ? motion.gone : motion.shown]}>
    {children}
  </Animated.View>
);

const motion = css.create({
  shown: { opacity: 1, transitionProperty: 'opacity', transitionDuration: 0 },
  gone: { opacity: 0, pointerEvents: 'none', transitionProperty: 'opacity', transitionDuration: 300 },
});
