import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';

const isBrowser = Platform.OS === 'web';

/** Browsers send no event when a list stops scrolling: it counts as stopped after this time, in milliseconds. */
const REST_DELAY = 150;

/** A swipe keeps scrolling for up to this long after its last touch. */
const SWING_MS = 500;

/** How long after a rotation phones may still scroll the pages by themselves, in milliseconds. */
const TURN = 400;

/** How far a pull must go past the last page, as a fraction of a page. */
const PULL_DISTANCE = 0.01;

/** Tells whether a person moves the pages: browsers also scroll by themselves, for example to a focused element. */
function useHand() {
  const lastTouch = useRef(0);
  const touch = () => {
    lastTouch.current = Date.now();
  };
  // React Native's types lack these browser props.
  const handlers = {
    onTouchStart: touch,
    onTouchMove: touch,
    onTouchEnd: touch,
    onWheel: touch,
    onMouseMove: ({ buttons }: React.MouseEvent) => buttons && touch(),
    onKeyDown: touch,
  };
  return {
    handlers,
    isAtWork() {
      if (!isBrowser) return true;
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
  /** Called many times while people pull past the last page. Without it the last page doesn't give way. */
  onPullPastEnd?: () => void;
  /** Fills the available space by default. */
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side. People swipe to the next; changing `page` slides to any. */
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

  const waitForRest = (onSlideEnd?: () => void) => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      if (!isSliding.current) return;
      isSliding.current = false;
      onSlideEnd?.();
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

  // Keeps the page when the phone is rotated or the window resized.
  const turn = useRef<ReturnType<typeof setTimeout>>(undefined);
  const keepPage = () => list.current?.scrollTo({ x: shownPage.current * width, animated: false });
  const keepPageNow = useEffectEvent(keepPage);
  useEffect(() => {
    keepPageNow();
    if (isBrowser) return;
    turn.current = setTimeout(() => {
      turn.current = undefined;
      keepPageNow();
    }, TURN);
    return () => clearTimeout(turn.current);
  }, [width]);
  const phoneHandlers = {
    onScrollBeginDrag: () => {
      isSliding.current = false;
    },
    onTouchStart: () => {
      clearTimeout(turn.current);
      turn.current = undefined;
    },
    // Phones lay out the rotated pages a little later, and can't scroll to the new offsets before.
    onContentSizeChange: () => void (turn.current && keepPage()),
  };

  const follow = (event: NativeScrollEvent) => {
    const { contentOffset, contentSize, layoutMeasurement } = event;
    // A finger can have stopped the slide at another page.
    waitForRest(() => follow(event));
    // The list is resized before its pages are.
    if (!isBrowser && (turn.current || Math.abs(layoutMeasurement.width - width) > 1)) return;
    const distanceToEnd = contentSize.width - contentOffset.x - layoutMeasurement.width;
    if (distanceToEnd < -PULL_DISTANCE * layoutMeasurement.width) onPullPastEnd?.();
    const isByHand = hand.isAtWork();
    // Ignores the pages in between while sliding to a distant one.
    if (isSliding.current) {
      isSliding.current = Math.abs(contentOffset.x - shownPage.current * width) > 1;
      return;
    }
    const lastPage = Math.round(contentSize.width / width) - 1;
    const reached = Math.max(0, Math.min(lastPage, Math.round(contentOffset.x / width)));
    if (!isByHand) {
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
      {...(isBrowser ? hand.handlers : phoneHandlers)}
      horizontal
      pagingEnabled
      scrollEnabled={canSwipe}
      bounces={Boolean(onPullPastEnd)}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent)}
      onLayout={({ nativeEvent: { layout } }) => {
        // Below another screen the width is 0 for a while: the pages would lose their scroll position.
        if (layout.width) setSize(layout);
      }}
      keyboardShouldPersistTaps="handled"
      style={style}
    >
      {renderPages(size)}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ fill: { position: 'absolute', inset: 0 } });
