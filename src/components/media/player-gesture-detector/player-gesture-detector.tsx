import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';

import { type SwipeRules, SwipeTracker } from './swipe-tracker';

/** In points. */
const DRAG_BEGINS = 10;

interface PlayerGestureDetectorProps {
  /** Absent if there is no previous item. */
  onLeftSwipe?: (() => void) | false;
  /** Absent if there is no next item. */
  onRightSwipe?: (() => void) | false;
  isHorizontalSwipesAvailable?: boolean;
  isVerticalSwipesAvailable?: boolean;
  /** Called with false after a swipe down. */
  setVideoFullscreen?: (isFullscreen: boolean) => void;
  children: ReactNode;
}

/** A one-finger drag moves the content: sideways to the previous or next item, down to leave full screen. */
export function PlayerGestureDetector({
  onLeftSwipe,
  onRightSwipe,
  isHorizontalSwipesAvailable = true,
  isVerticalSwipesAvailable = true,
  setVideoFullscreen,
  children,
}: PlayerGestureDetectorProps) {
  const window = useDebouncedWindowDimensions();
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const [tracker] = useState(() => new SwipeTracker(x, y));
  useEffect(() => tracker.dispose, [tracker]);

  const rules: SwipeRules = {
    window,
    roads: {
      toPrevious: Boolean(onLeftSwipe),
      toNext: Boolean(onRightSwipe),
      sideways: isHorizontalSwipesAvailable,
      down: isVerticalSwipesAvailable,
    },
    onPrevious: () => onLeftSwipe && onLeftSwipe(),
    onNext: () => onRightSwipe && onRightSwipe(),
    onClose: () => setVideoFullscreen?.(false),
  };
  const pan = Gesture.Pan()
    .maxPointers(1)
    .enabled(isHorizontalSwipesAvailable || isVerticalSwipesAvailable)
    .shouldCancelWhenOutside(true)
    // The callbacks are ordinary JS functions, so the gesture runs on the JS thread.
    .runOnJS(true)
    .onUpdate((drag) => tracker.move(drag, rules))
    .onEnd((drag) => tracker.release(drag, rules))
    .onFinalize(() => tracker.settle(rules));
  // Set explicitly: in browsers, an earlier `activeOffsetX` would stay in force.
  if (isVerticalSwipesAvailable) pan.minDistance(DRAG_BEGINS);
  // Leaves vertical drags to what is around it: a scrolling list or a closing sheet.
  else pan.activeOffsetX([-DRAG_BEGINS, DRAG_BEGINS]).failOffsetY([-DRAG_BEGINS, DRAG_BEGINS]);

  const moved = useAnimatedStyle(() => ({
    opacity:
      interpolate(Math.abs(x.get()), [0, window.width], [1, 0], Extrapolation.CLAMP) *
      interpolate(y.get(), [0, window.height / 2], [1, 0], Extrapolation.CLAMP),
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));

  return (
    <GestureDetector gesture={pan}>
      <Animated.View
        style={[styles.content, moved]}
        onLayout={({ nativeEvent }) => tracker.measure(nativeEvent.layout.height)}
      >
        {children}
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
