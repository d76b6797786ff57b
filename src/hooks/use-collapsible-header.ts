import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { NavigationService } from '@/routes/navigation-service';
import { isIOS, MAIN_HEADER_HEIGHT } from '@/theme/metrics';

const SPRING = { damping: 20, stiffness: 90 };
/** Browsers send no end of a drag: a list that has not moved for this long has come to rest. */
const BROWSER_REST = 150;
const isBrowser = Platform.OS === 'web';

const useHeaderStyle = (collapse: SharedValue<number>, height: number) =>
  useAnimatedStyle(() => ({
    opacity: interpolate(collapse.get(), [0, height / 2, height], [1, 0.3, 0], Extrapolation.CLAMP),
    transform: [{ translateY: interpolate(collapse.get(), [0, height], [0, -height], Extrapolation.CLAMP) }],
  }));

const useContentStyle = (collapse: SharedValue<number>, height: number) =>
  useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(collapse.get(), [0, height], [height, 0], Extrapolation.CLAMP) }],
  }));

/**
 * A header that slides away while the list under it is scrolled down and comes back on the way up. The
 * handler belongs to the list, the styles to the header and to the content; all of it runs beside the
 * script thread.
 */
export function useCollapsibleHeader(headerHeight = MAIN_HEADER_HEIGHT, subHeaderHeight = 0) {
  const collapse = useSharedValue(0);
  const lastOffset = useSharedValue(0);

  const settled = () => {
    'worklet';
    return withSpring(collapse.get() <= headerHeight / 2 ? 0 : headerHeight, SPRING);
  };

  const scrollHandler = useAnimatedScrollHandler({
    onBeginDrag: ({ contentOffset }) => {
      lastOffset.set(contentOffset.y);
    },
    onScroll: ({ contentOffset: { y }, layoutMeasurement, contentSize }) => {
      if (y <= 0) {
        collapse.set(withSpring(0, SPRING));
        return;
      }
      if (layoutMeasurement.height + y >= contentSize.height) return;
      const moved = y - lastOffset.get();
      if (isIOS || Math.abs(moved) > 1) {
        const next = collapse.get() + (isIOS ? moved : 0.4 * moved);
        collapse.set(Math.min(Math.max(next, 0), headerHeight));
      }
      lastOffset.set(y);
      if (isBrowser) collapse.set(withDelay(BROWSER_REST, settled()));
    },
    onEndDrag: () => {
      collapse.set(settled());
    },
    onMomentumEnd: () => {
      collapse.set(settled());
    },
  });

  const animatedHeaderStyles = useHeaderStyle(collapse, headerHeight);
  const animatedContentStyle = useContentStyle(collapse, headerHeight);
  const animatedSubHeaderStyles = useHeaderStyle(collapse, subHeaderHeight);
  const animatedSubContentStyle = useContentStyle(collapse, subHeaderHeight);

  const routeName = NavigationService.getCurrentRoute()?.routeName;
  const lastRouteName = useRef(routeName);
  useEffect(() => {
    if (lastRouteName.current === routeName) return;
    lastRouteName.current = routeName;
    // Back on a screen whose header was hidden: it shows again, almost whole.
    if (collapse.get() !== 0) collapse.set(withTiming(1, { duration: 250 }));
  });

  return {
    scrollHandler,
    animatedHeaderStyles,
    animatedContentStyle,
    ...(isIOS && subHeaderHeight > 0 && { animatedSubHeaderStyles, animatedSubContentStyle }),
  };
}
