import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';

/** Browsers don't tell when a list has come to rest. */
const REST_DELAY = 150;

/** A swipe goes on by itself after its last touch. */
const SWING_MS = 500;

/** How far past the last page, in parts of a page, a pull counts as one. */
const PULL_DISTANCE = 0.01;

/**
 * Browsers also scroll unasked, to bring what gets the focus further into view, say. Tells whether somebody's hand
 * moves the pages.
 */
function useHand() {
  const lastTouch = useRef(0);
  const touch = () => {
    lastTouch.current = Date.now();
  };
  // The types know the phones' properties only.
  const handlers = {
    onTouchStart: touch,
    onTouchMove: touch,
    onTouchEnd: touch,
    onWheel: touch,
    onMouseMove: ({ buttons }: React.MouseEvent) => buttons && touch(),
    onKeyDown: touch,
  };
  return {
    handlers: Platform.OS === 'web' ? handlers : undefined,
    isAtWork() {
      if (Platform.OS !== 'web') return true;
      const isAtWork = Date.now() - lastTouch.current < SWING_MS;
      if (isAtWork) touch();
      return isAtWork;
    },
  };
}

export interface PageSize {
  width: number;
  height: number;
}

interface PagerProps {
  /** Counted from 0. */
  page: number;
  onPageChange: (page: number) => void;
  renderPages: (size: PageSize) => ReactNode;
  canSwipe?: boolean;
  /** Only with this does the last page give way to a pull. One pull reports many times. */
  onPullPastEnd?: () => void;
  /** Fills its place unless told otherwise. */
  style?: StyleProp<ViewStyle>;
}

/** Pages beside each other. One swipes to the next, and `page` slides to any. */
export function Pager({
  page,
  onPageChange,
  renderPages,
  canSwipe = true,
  onPullPastEnd,
  style = styles.fill,
}: PagerProps) {
  const window = useWindowDimensions();
  const [size, setSize] = useState<PageSize>(window);
  const { width } = size;
  const list = useRef<ScrollView>(null);
  const shownPage = useRef(page);
  const isSliding = useRef(false);
  const hand = useHand();
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  const waitForRest = () => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      isSliding.current = false;
    }, REST_DELAY);
  };

  useEffect(() => () => clearTimeout(rest.current), []);

  useEffect(() => {
    if (shownPage.current === page) return;
    shownPage.current = page;
    isSliding.current = true;
    waitForRest();
    list.current?.scrollTo({ x: page * width, animated: true });
  }, [page, width]);

  // A turned phone or a resized window keeps its page.
  useEffect(() => {
    list.current?.scrollTo({ x: shownPage.current * width, animated: false });
  }, [width]);

  const follow = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    waitForRest();
    const distanceToEnd = contentSize.width - contentOffset.x - layoutMeasurement.width;
    if (distanceToEnd < -PULL_DISTANCE * layoutMeasurement.width) onPullPastEnd?.();
    // On the way to a distant page those in between only pass by.
    if (isSliding.current) return;
    const lastPage = Math.round(contentSize.width / width) - 1;
    const reached = Math.max(0, Math.min(lastPage, Math.round(contentOffset.x / width)));
    if (!hand.isAtWork()) {
      const place = shownPage.current * width;
      if (contentOffset.x !== place) list.current?.scrollTo({ x: place, animated: false });
      return;
    }
    if (reached === shownPage.current) return;
    shownPage.current = reached;
    onPageChange(reached);
  };

  return (
    <ScrollView
      ref={list}
      {...hand.handlers}
      horizontal
      pagingEnabled
      scrollEnabled={canSwipe}
      bounces={Boolean(onPullPastEnd)}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent)}
      onLayout={({ nativeEvent: { layout } }) => {
        // Under another screen the pages have no size for a while. With one of 0 they would lose their place.
        if (layout.width) setSize(layout);
      }}
      style={style}
    >
      {renderPages(size)}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ fill: { position: 'absolute', inset: 0 } });
