import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ReactElement } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import type { PageSize } from '@/components/lists/pager/pager';
import { followPageSteps } from '@/platform/page-steps';

/** How long the list slides from page to page, at the most. */
const SLIDE = 700;
/** So long after a turn of the device the system still moves the list by itself. */
const TURN = 400;

interface TourPagerProps<Page> {
  pages: Page[];
  index: number;
  onIndexChange: (index: number) => void;
  renderPage: (page: Page, index: number, size: PageSize) => ReactElement;
}

/** Pages below each other, of which the neighbours of the shown one are ready. */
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

  // A turned device keeps its page: nothing that the list reports counts until it has come to rest, or a hand moves it.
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

  // A second press goes on from where the first one leads, not from where the list happens to be.
  const way = useRef({ to: index, since: 0 });
  const step = useEffectEvent((by: 1 | -1) => {
    endTurn();
    const isUnderWay = Date.now() - way.current.since < SLIDE;
    const next = Math.min(Math.max((isUnderWay ? way.current.to : index) + by, 0), pages.length - 1);
    way.current = { to: next, since: Date.now() };
    list.current?.scrollTo({ y: next * height });
  });
  useEffect(() => (list.current ? followPageSteps(list.current, step) : undefined), []);

  return (
    <ScrollView
      ref={list}
      pagingEnabled
      contentOffset={firstOffset}
      scrollsToTop={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={32}
      onTouchStart={endTurn}
      // Phones lay out the turned pages a little later, and can't scroll to their new places before.
      onContentSizeChange={() => turn.current && showPage()}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        // The list hears of a turn before its pages do.
        if (turn.current || Math.abs(layoutMeasurement.height - height) > 1) return;
        const reached = Math.round(contentOffset.y / height);
        if (reached !== index && reached >= 0 && reached < pages.length) onIndexChange(reached);
      }}
      style={styles.fill}
    >
      {pages.map((page, position) => (
        <View
          // Pages are only added at the end, and one work can have several.
          key={position}
          {...{ inert: position !== index }}
          aria-hidden={position !== index}
          style={[size, styles.page]}
        >
          {Math.abs(position - index) <= 1 && renderPage(page, position, size)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: {
    overflow: 'hidden',
    // Browsers only, where one flick would else pass several pages. The types know the phones' properties only.
    ...({ scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle),
  },
});
