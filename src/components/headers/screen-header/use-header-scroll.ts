import { Platform } from 'react-native';
import {
  type ScrollEvent,
  useAnimatedScrollHandler,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

/** For `scrollY` of a header that never opens: `useSharedValue(COLLAPSED)`. */
export const COLLAPSED = 200;
/** A list that is hardly longer than the screen keeps its header whole. */
const LONG_LIST = 1.75;
/** Browsers send no end of a drag: a list that has not moved for this long has come to rest. */
const BROWSER_REST = 150;

const isLong = ({ contentSize, layoutMeasurement }: ScrollEvent) => {
  'worklet';
  return contentSize.height > LONG_LIST * layoutMeasurement.height;
};

/** A header that has begun to collapse doesn't stay in between. */
const settled = (y: number) => {
  'worklet';
  return withTiming(y >= 125 ? COLLAPSED : 0, { duration: 300 });
};

const isBetween = (y: number) => {
  'worklet';
  return y >= 50 && y <= COLLAPSED;
};

/** Lets a list collapse the `ScreenHeader` above it. */
export function useHeaderScroll() {
  const scrollY = useSharedValue(0);

  const settle = (event: ScrollEvent) => {
    'worklet';
    const { y } = event.contentOffset;
    if (isLong(event) && isBetween(y)) scrollY.set(settled(y));
  };

  const scrollHandler = useAnimatedScrollHandler({
    onScroll: (event) => {
      const { y } = event.contentOffset;
      // A list that has become short, as by a filter, must bring the header back.
      if (!isLong(event)) return y <= 0 ? scrollY.set(0) : undefined;
      scrollY.set(y);
      if (Platform.OS === 'web' && isBetween(y)) scrollY.set(withDelay(BROWSER_REST, settled(y)));
    },
    onEndDrag: settle,
    onMomentumEnd: settle,
  });

  return { scrollY, scrollHandler };
}
