import { Platform } from 'react-native';
import {
  type ScrollEvent,
  useAnimatedScrollHandler,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

/** For the `scrollY` of a header that is always collapsed: `useSharedValue(COLLAPSED)`. */
export const COLLAPSED = 200;
/** Lists with less content than this many times their height don't collapse the header. */
const LONG_LIST = 1.75;
/** Browsers send no end of a drag: a list that hasn't moved for this long, in milliseconds, has stopped. */
const BROWSER_REST = 150;

const isLong = ({ contentSize, layoutMeasurement }: ScrollEvent) => {
  'worklet';
  return contentSize.height > LONG_LIST * layoutMeasurement.height;
};

/** A header never stays half collapsed. */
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
      // A list that has become short, for example through a filter, must bring the header back.
      if (!isLong(event)) return y <= 0 ? scrollY.set(0) : undefined;
      scrollY.set(y);
      if (Platform.OS === 'web' && isBetween(y)) scrollY.set(withDelay(BROWSER_REST, settled(y)));
    },
    onEndDrag: settle,
    onMomentumEnd: settle,
  });

  return { scrollY, scrollHandler };
}
