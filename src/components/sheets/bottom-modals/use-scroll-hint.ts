import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Smaller differences can be rounding errors. */
const TOLERANCE = 2;

/**
 * Whether a scroll view has more to show, until the person scrolls. With `staysHidden` the hint never returns after
 * that; otherwise it does when the content's height changes.
 */
export function useScrollHint(staysHidden: boolean) {
  const [viewHeight, setViewHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const [hasScrolled, setHasScrolled] = useState(false);

  const remeasure = (setMeasure: (height: number) => void, height: number) => {
    setMeasure(height);
    if (!staysHidden) setHasScrolled(false);
  };
  const hasMore = viewHeight > 0 && contentHeight > viewHeight + TOLERANCE;

  return {
    isHintShown: hasMore && !hasScrolled,
    scrollProps: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => remeasure(setViewHeight, nativeEvent.layout.height),
      onContentSizeChange: (_width: number, height: number) => remeasure(setContentHeight, height),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        if (nativeEvent.contentOffset.y > TOLERANCE) setHasScrolled(true);
      },
      scrollEventThrottle: 100,
    },
  };
}
