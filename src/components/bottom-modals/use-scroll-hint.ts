import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Less than this can't be told from a rounded height. */
const TOLERANCE = 2;

/**
 * Whether a scroll view has more to show, until the person scrolls. With `staysHidden` that settles it for
 * good; otherwise the hint returns when the content changes its height.
 */
export function useScrollHint(staysHidden: boolean) {
  const [viewHeight, setViewHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const [hasScrolled, setHasScrolled] = useState(false);

  const measure = (set: (height: number) => void) => (height: number) => {
    set(height);
    if (!staysHidden) setHasScrolled(false);
  };
  const measureView = measure(setViewHeight);
  const hasMore = viewHeight > 0 && contentHeight > viewHeight + TOLERANCE;

  return {
    isHintShown: hasMore && !hasScrolled,
    scrollProps: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => measureView(nativeEvent.layout.height),
      onContentSizeChange: (_width: number, height: number) => measure(setContentHeight)(height),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        if (nativeEvent.contentOffset.y > TOLERANCE) setHasScrolled(true);
      },
      scrollEventThrottle: 100,
    },
  };
}
