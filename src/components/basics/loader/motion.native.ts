import Animated, { css } from 'react-native-reanimated';

import { DOT, DURATION, FRAME } from './keyframes';

export const MovingView = Animated.View;

const endless = {
  animationDuration: DURATION,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
} as const;

export const motion = css.create({
  frame: { ...endless, animationName: FRAME },
  dot: { ...endless, animationName: DOT },
});
