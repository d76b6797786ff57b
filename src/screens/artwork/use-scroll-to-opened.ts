import { useEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

import { SCREEN_PADDING_BOTTOM_WITH_PLAYER } from '@/theme/metrics';

/** In milliseconds. Android stops at the list's old end until it has laid out what has opened. */
const LAYOUT_TIME = 100;

/** Returns refs for a list and for what opens in it: that is scrolled into view, above the player's bar. */
export function useScrollToOpened(isOpen: boolean) {
  const list = useRef<ScrollView>(null);
  const opened = useRef<View>(null);

  useEffect(() => {
    const frame = isOpen && list.current?.getNativeScrollRef();
    if (!frame) return;
    const start = frame.scrollTop;
    const timer = setTimeout(() => {
      // Somebody scrolls by hand.
      if (!opened.current || frame.scrollTop !== start) return;
      const { bottom } = opened.current.getBoundingClientRect();
      const hidden = bottom + SCREEN_PADDING_BOTTOM_WITH_PLAYER - frame.getBoundingClientRect().bottom;
      if (hidden > 0) list.current?.scrollTo({ y: start + hidden });
    }, LAYOUT_TIME);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return { list, opened };
}
