import { type ReactNode, useEffect } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import { Gesture, GestureDetector, type TouchData } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { giveHaptic } from '@/platform/haptics';

const MIN_SCALE = 1;
const MAX_SCALE = 4;
const PINCHED_IN = 0.7;
const SETTLE = { duration: 300 };
const CENTRE = { x: 0, y: 0 };

interface PinchZoomProps {
  isEnabled: boolean;
  /** The scale to start from, if the zoom began in another view. */
  startScale?: number;
  style?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** Called once in a pinch, when the content becomes clearly smaller than its normal size. */
  onPinchIn?: () => void;
  /** The content is in a pager that one finger swipes: in browsers this needs a `touchAction`. */
  isOnPages?: boolean;
  children: ReactNode;
}

function middleOf([a, b]: TouchData[]) {
  'worklet';
  return { x: (a.absoluteX + b.absoluteX) / 2, y: (a.absoluteY + b.absoluteY) / 2 };
}

/** Two fingers zoom and move the content; haptic feedback marks the limits of the zoom. */
export function PinchZoom({
  isEnabled,
  startScale,
  style,
  onLayout,
  onPinchIn,
  isOnPages,
  children,
}: PinchZoomProps) {
  const scale = useSharedValue(startScale || MIN_SCALE);
  const baseScale = useSharedValue(MIN_SCALE);
  const offset = useSharedValue(CENTRE);
  const start = useSharedValue(CENTRE);
  const middle = useSharedValue(CENTRE);
  const hasTicked = useSharedValue(false);
  const hasPinchedIn = useSharedValue(false);

  useEffect(() => {
    if (isEnabled || scale.get() === MIN_SCALE) return;
    scale.set(withTiming(MIN_SCALE, SETTLE));
    baseScale.set(MIN_SCALE);
    offset.set(CENTRE);
  }, [isEnabled, scale, baseScale, offset]);

  const pinch = Gesture.Pinch()
    .enabled(isEnabled)
    .onTouchesDown(({ allTouches }) => {
      if (allTouches.length !== 2) return;
      start.set(middleOf(allTouches));
      middle.set(start.get());
    })
    .onStart(() => hasPinchedIn.set(false))
    .onTouchesMove(({ allTouches }) => {
      if (allTouches.length === 2) middle.set(middleOf(allTouches));
    })
    .onUpdate((event) => {
      const next = event.scale * baseScale.get();
      scale.set(next);
      offset.set({ x: middle.get().x - start.get().x, y: middle.get().y - start.get().y });
      if (onPinchIn && next <= PINCHED_IN && !hasPinchedIn.get()) {
        hasPinchedIn.set(true);
        scheduleOnRN(onPinchIn);
      }
      if (hasTicked.get() || (next >= MIN_SCALE && next <= MAX_SCALE)) return;
      hasTicked.set(true);
      scheduleOnRN(giveHaptic, 'impactMedium');
    })
    .onEnd(() => {
      const reached = scale.get();
      const settled = Math.min(Math.max(reached, MIN_SCALE), MAX_SCALE);
      if (reached !== settled) scale.set(withTiming(settled, SETTLE));
      if (reached < MIN_SCALE) offset.set(CENTRE);
      baseScale.set(settled);
      hasTicked.set(false);
    });

  const zoomed = useAnimatedStyle(() => ({
    transform: [{ scale: scale.get() }, { translateX: offset.get().x }, { translateY: offset.get().y }],
  }));

  return (
    <GestureDetector gesture={pinch} touchAction={isOnPages ? 'pan-y' : undefined}>
      <Animated.View style={[style, zoomed]} onLayout={onLayout}>
        {children}
      </Animated.View>
    </GestureDetector>
  );
}
