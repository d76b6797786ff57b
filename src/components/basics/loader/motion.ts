/** Browsers animate through the style alone; phones need a library for it. */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { DOT, DURATION, FRAME } from './keyframes';

export const MovingView = View;

const endless = (animationKeyframes: object) =>
  ({
    animationKeyframes,
    animationDuration: DURATION,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  }) as ViewStyle;

export const motion = StyleSheet.create({ frame: endless(FRAME), dot: endless(DOT) });
