import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

/** Browsers don't tell when a list has come to rest. */
const REST_DELAY = 150;

export interface PageSize {
  width: number;
  height: number;
}

interface PagerProps {
  /** Counted from 0. */
  page: number;
  onPageChange: (page: number) => void;
  renderPages: (size: PageSize) => ReactNode;
}

/** Pages beside each other. One swipes to the next, and `page` slides to any. */
export function Pager({ page, onPageChange, renderPages }: PagerProps) {
  const window = useWindowDimensions();
  const [size, setSize] = useState<PageSize>(window);
  const { width } = size;
  const list = useRef<ScrollView>(null);
  const shownPage = useRef(page);
  const isSliding = useRef(false);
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

  const follow = (offset: number) => {
    waitForRest();
    // On the way to a distant page those in between only pass by.
    if (isSliding.current) return;
    const reached = Math.max(0, Math.round(offset / width));
    if (reached === shownPage.current) return;
    shownPage.current = reached;
    onPageChange(reached);
  };

  return (
    <ScrollView
      ref={list}
      horizontal
      pagingEnabled
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={styles.list}
    >
      {renderPages(size)}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { position: 'absolute', inset: 0 } });
