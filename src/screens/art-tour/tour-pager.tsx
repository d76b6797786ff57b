import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ReactElement } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import type { PageSize } from '@/components/lists/pager/pager';
import { followPageSteps } from '@/platform/page-steps';

/** The longest scroll animation between two pages, in milliseconds. */
const SLIDE = 700;
/** Pages on each side that have a box of their own: a tour can have thousands. */
const BOXES = 20;
/** How long after a rotation the system may still scroll the list by itself, in milliseconds. */
const TURN = 400;

interface TourPagerProps<Page> {
  pages: Page[];
  index: number;
  onIndexChange: (index: number) => void;
  renderPage: (page: Page, index: number, size: PageSize) => ReactElement;
}

/** A vertical pager that renders the current page and its neighbours. */
export function TourPager<Page>(props: TourPagerProps<Page>) {
  const [size, setSize] = useState<PageSize>();
  return (
    <View
      style={styles.fill}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {size && <PageList {...props} size={size} />}
    </View>
  );
}

function PageList<Page>({
  pages,
  index,
  onIndexChange,
  renderPage,
  size,
}: TourPagerProps<Page> & { size: PageSize }) {
  const list = useRef<ScrollView>(null);
  const { width, height } = size;
  const [firstOffset] = useState({ x: 0, y: index * height });

  // Keeps the current page through a rotation: scroll events are ignored until the list has settled or is touched.
  const turn = useRef<ReturnType<typeof setTimeout>>(undefined);
  const showPage = () => list.current?.scrollTo({ y: index * height, animated: false });
  const keepPage = useEffectEvent(showPage);
  const endTurn = () => {
    clearTimeout(turn.current);
    turn.current = undefined;
  };
  useLayoutEffect(() => {
    keepPage();
    turn.current = setTimeout(() => {
      turn.current = undefined;
      keepPage();
    }, TURN);
    return () => clearTimeout(turn.current);
  }, [width, height]);

  // During the animation, another press counts from its target, not from the current scroll position.
  const way = useRef({ to: index, since: 0 });
  const step = useEffectEvent((by: 1 | -1) => {
    endTurn();
    const isUnderWay = Date.now() - way.current.since < SLIDE;
    const next = Math.min(Math.max((isUnderWay ? way.current.to : index) + by, 0), pages.length - 1);
    way.current = { to: next, since: Date.now() };
    list.current?.scrollTo({ y: next * height });
  });
  useEffect(() => (list.current ? followPageSteps(list.current, step) : undefined), []);

  // New boxes come while the list rests, since browsers would scroll back to the page that they have last stopped at.
  const [middle, setMiddle] = useState(index);
  const distance = Math.abs(index - middle);
  useEffect(() => {
    if (distance < BOXES / 2) return;
    const rest = setTimeout(() => setMiddle(index), SLIDE);
    return () => clearTimeout(rest);
  }, [index, distance]);
  // Whoever leafs on without a rest needs them at once.
  if (distance > BOXES - 3) setMiddle(index);
  // Safari counts the boxes up to the page that it has stopped at, and forgets that place while nothing snaps.
  const [snapped, setSnapped] = useState(middle);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setSnapped(middle));
    return () => cancelAnimationFrame(frame);
  }, [middle]);
  const first = Math.max(0, middle - BOXES);
  const boxed = pages.slice(first, middle + BOXES + 1);

  return (
    <ScrollView
      ref={list}
      pagingEnabled
      contentOffset={firstOffset}
      scrollsToTop={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={32}
      onTouchStart={endTurn}
      // Phones lay out the rotated pages a little later, and can't scroll to the new offsets before.
      onContentSizeChange={() => turn.current && showPage()}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        // The list is resized before its pages are.
        if (turn.current || Math.abs(layoutMeasurement.height - height) > 1) return;
        const reached = Math.round(contentOffset.y / height);
        if (reached !== index && reached >= 0 && reached < pages.length) onIndexChange(reached);
      }}
      keyboardShouldPersistTaps="handled"
      style={[styles.fill, snapped !== middle && styles.loose]}
      // Padding stands for all other pages, as browsers would follow a box that moves.
      contentContainerStyle={{
        paddingTop: first * height,
        paddingBottom: (pages.length - first - boxed.length) * height,
      }}
    >
      {boxed.map((page, place) => {
        const position = first + place;
        return (
          <View
            // Pages are only added at the end, and one work can have several.
            key={position}
            inert={position !== index}
            aria-hidden={position !== index}
            style={[size, styles.page]}
          >
            {Math.abs(position - index) <= 1 && renderPage(page, position, size)}
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  loose: { scrollSnapType: 'none' } as ViewStyle,
  page: {
    overflow: 'hidden',
    // Browsers only: keeps one flick from skipping pages. The types only cover native properties.
    ...({ scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle),
  },
});
