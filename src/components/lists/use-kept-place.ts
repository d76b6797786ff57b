import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';

type ListRef<Item> = RefObject<FlashListRef<Item> | null>;

/** The first item that is at least half visible; undefined while the list's header is at the top edge. */
function findFirstInView<Item>(list: FlashListRef<Item>): number | undefined {
  const edge = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();
  if (edge <= 0) return undefined;
  const { startIndex, endIndex } = list.computeVisibleIndices();
  for (let index = startIndex; index < endIndex; index += 1) {
    const layout = list.getLayout(index);
    if (layout && layout.y + layout.height / 2 >= edge) return index;
  }
  return endIndex;
}

/** Remembers a list's scroll position as the index of an item. */
function createPlace<Item>() {
  let index: number | undefined;
  let restedAt: number | undefined;
  return {
    note({ current: list }: ListRef<Item>) {
      // If nobody has scrolled since, the index stays: rotating back restores the first position.
      if (list && list.getAbsoluteLastScrollOffset() !== restedAt) index = findFirstInView(list);
    },
    async restore({ current: list }: ListRef<Item>) {
      if (!list || index === undefined) return;
      const place = { index, animated: false };
      await list.scrollToIndex(place);
      // Android scrolls before it lays out the items for the new width, and stops at the list's old end.
      if (Platform.OS === 'android') await list.scrollToIndex(place);
      restedAt = list.getAbsoluteLastScrollOffset();
    },
  };
}

/**
 * Returns the ref for a grid. When the window's width changes, as on a rotated tablet, its items move, and the list
 * scrolls to the first one that was in view.
 */
export function useKeptPlace<Item>(numberOfColumns: number) {
  const list = useRef<FlashListRef<Item>>(null);
  const { width } = useDebouncedWindowDimensions();
  const [place] = useState(createPlace<Item>);

  useLayoutEffect(() => {
    void place.restore(list);
    // The cleanup runs before the list lays out its items for the new width.
    return () => place.note(list);
  }, [place, numberOfColumns, width]);

  return list;
}
