import { useEffect, useEffectEvent, useRef, useState, type ReactElement } from 'react';
import { FlatList, type ScrollView, StyleSheet, View } from 'react-native';

import { followPageSteps } from '@/platform/page-steps';

/** How long the list slides from page to page, at the most. */
const SLIDE = 700;

export interface PageSize {
  width: number;
  height: number;
}

interface TourPagerProps<Page> {
  pages: Page[];
  index: number;
  onIndexChange: (index: number) => void;
  renderPage: (page: Page, index: number, size: PageSize) => ReactElement;
}

/** Pages below each other, of which the neighbours of the shown one are ready. */
export function TourPager<Page>({ pages, index, onIndexChange, renderPage }: TourPagerProps<Page>) {
  const [size, setSize] = useState<PageSize>();
  return (
    <View
      style={styles.fill}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {/* A turned device gets a new list, which begins at the same page. */}
      {size && (
        <PageList
          key={`${size.width} ${size.height}`}
          {...{ pages, index, onIndexChange, renderPage, size }}
        />
      )}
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
  const list = useRef<FlatList<Page>>(null);
  const [firstIndex] = useState(index);
  const { height } = size;

  // A second press goes on from where the first one leads, not from where the list happens to be.
  const way = useRef({ to: index, since: 0 });
  const step = useEffectEvent((by: 1 | -1) => {
    const isUnderWay = Date.now() - way.current.since < SLIDE;
    const next = Math.min(Math.max((isUnderWay ? way.current.to : index) + by, 0), pages.length - 1);
    way.current = { to: next, since: Date.now() };
    list.current?.scrollToIndex({ index: next, animated: true });
  });
  useEffect(() => {
    const scroller = list.current?.getNativeScrollRef() as ScrollView | undefined;
    return scroller && followPageSteps(scroller, step);
  }, []);

  return (
    <FlatList
      ref={list}
      data={pages}
      // Pages are only added at the end, and one work can have several.
      keyExtractor={(_page, position) => `${position}`}
      renderItem={({ item, index: position }) => (
        <View {...{ inert: position !== index }} aria-hidden={position !== index} style={[size, styles.page]}>
          {renderPage(item, position, size)}
        </View>
      )}
      extraData={renderPage}
      getItemLayout={(_data, position) => ({ length: height, offset: height * position, index: position })}
      initialScrollIndex={firstIndex}
      initialNumToRender={1}
      maxToRenderPerBatch={2}
      windowSize={3}
      pagingEnabled
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        // A list whose place has just been turned scrolls by itself, and makes way for another one.
        if (Math.abs(layoutMeasurement.height - height) > 1) return;
        const reached = Math.round(contentOffset.y / height);
        if (reached !== index && reached >= 0 && reached < pages.length) onIndexChange(reached);
      }}
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, page: { overflow: 'hidden' } });
