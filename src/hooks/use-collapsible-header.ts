import { useEffect } from 'react';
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
/** Browsers send no end of a drag: a list that hasn't moved for this long, in milliseconds, has stopped. */
const BROWSER_REST = 150;
const isBrowser = Platform.OS === 'web';
/** Another list is shown; its offset is unknown until its next scroll event. */
const UNKNOWN = -1;

/** The header is hidden once `collapse` has reached `range`. */
const useHeaderStyle = (collapse: SharedValue<number>, height: number, range = height) =>
  useAnimatedStyle(() => ({
    opacity: interpolate(collapse.get(), [0, range / 2, range], [1, 0.3, 0], Extrapolation.CLAMP),
    transform: [{ translateY: interpolate(collapse.get(), [0, range], [0, -height], Extrapolation.CLAMP) }],
  }));

const useContentStyle = (collapse: SharedValue<number>, height: number, range = height) =>
  useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(collapse.get(), [0, range], [height, 0], Extrapolation.CLAMP) }],
  }));

/**
 * A header that slides away while the list below is scrolled down and comes back on the way up. The handler is for
 * the list, the styles for the header and the content; all of it runs on the UI thread. The visible header pushes
 * the content down: the list needs `roomBelow` below its end. With `ownTabs`, the header comes back only after a
 * change among these tabs, and not whenever a page opens.
 */
export function useCollapsibleHeader(
  headerHeight = MAIN_HEADER_HEIGHT,
  subHeaderHeight = 0,
  ownTabs?: readonly string[],
) {
  const collapse = useSharedValue(0);
  const lastOffset = useSharedValue(0);

  const hasOwnTabs = ownTabs !== undefined;
  const movedTo = (place: number) => {
    'worklet';
    return hasOwnTabs ? withTiming(place, { duration: 150 }) : withSpring(place, SPRING);
  };
  const settled = () => {
    'worklet';
    return movedTo(collapse.get() <= headerHeight / 2 ? 0 : headerHeight);
  };

  const scrollHandler = useAnimatedScrollHandler({
    onBeginDrag: ({ contentOffset }) => {
      lastOffset.set(contentOffset.y);
    },
    onScroll: ({ contentOffset: { y }, layoutMeasurement, contentSize }) => {
      if (y <= 0) {
        collapse.set(movedTo(0));
        return;
      }
      if (layoutMeasurement.height + y >= contentSize.height) return;
      // On phones a drag comes first: this is the list before, which is still gliding.
      if (lastOffset.get() === UNKNOWN && !isBrowser) return;
      const moved = lastOffset.get() === UNKNOWN ? 0 : y - lastOffset.get();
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
      if (lastOffset.get() !== UNKNOWN) collapse.set(settled());
    },
  });

  const animatedHeaderStyles = useHeaderStyle(collapse, headerHeight);
  const animatedContentStyle = useContentStyle(collapse, headerHeight);
  // `collapse` ends at the height of the first header, so a taller second one moves faster.
  const subRange = Math.min(headerHeight, subHeaderHeight);
  const animatedSubHeaderStyles = useHeaderStyle(collapse, subHeaderHeight, subRange);
  const animatedSubContentStyle = useContentStyle(collapse, subHeaderHeight, subRange);
  const hasSubHeader = isIOS && subHeaderHeight > 0;

  useEffect(() => {
    let shown = NavigationService.getCurrentRoute()?.key;
    return NavigationService.getNavigator()?.addListener('state', () => {
      const route = NavigationService.getCurrentRoute();
      if (route?.key === shown || (ownTabs && !ownTabs.includes(route?.routeName ?? ''))) return;
      shown = route?.key;
      lastOffset.set(UNKNOWN);
      if (collapse.get() === 0) return;
      // After a change of tab or screen, the other headers come back except for their last point.
      collapse.set(ownTabs ? withTiming(0, { duration: 350 }) : withTiming(1, { duration: 250 }));
    });
  }, [collapse, lastOffset, ownTabs]);

  return {
    scrollHandler,
    /** For the header's `onFocus`: the tab key reaches its buttons also while it is hidden. */
    showHeader: () => collapse.set(withSpring(0, SPRING)),
    animatedHeaderStyles,
    animatedContentStyle,
    roomBelow: headerHeight + (hasSubHeader ? subHeaderHeight : 0),
    ...(hasSubHeader && { animatedSubHeaderStyles, animatedSubContentStyle }),
  };
}
