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
  /** Absent where nothing comes before. */
  onLeftSwipe?: (() => void) | false;
  /** Absent where nothing follows. */
  onRightSwipe?: (() => void) | false;
  isHorizontalSwipesAvailable?: boolean;
  isVerticalSwipesAvailable?: boolean;
  /** After a swipe down, with false. */
  setVideoFullscreen?: (isFullscreen: boolean) => void;
  children: ReactNode;
}

/** One finger moves the content: aside to the item before or after it, down to leave the full screen. */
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
    // A swipe ends in the callers' functions, so it is decided beside them.
    .runOnJS(true)
    .onUpdate((drag) => tracker.move(drag, rules))
    .onEnd((drag) => tracker.release(drag, rules))
    .onFinalize(() => tracker.settle(rules));
  // Said each time: browsers keep on waiting for a drag sideways once they were told to.
  if (isVerticalSwipesAvailable) pan.minDistance(DRAG_BEGINS);
  // A drag up or down then belongs to what lies around: a list that scrolls, a sheet that closes.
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
