import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useLayoutEffect, useRef, useState } from 'react';

import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';

type ListRef<Item> = RefObject<FlashListRef<Item> | null>;

/** The first item that shows at least half; undefined while the list's header is at the upper edge. */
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

/** Where a list stands, by its items. */
function createPlace<Item>() {
  let index: number | undefined;
  let restedAt: number | undefined;
  return {
    note({ current: list }: ListRef<Item>) {
      // Nobody has scrolled since: turned back again, the list stands where it stood before.
      if (list && list.getAbsoluteLastScrollOffset() !== restedAt) index = findFirstInView(list);
    },
    async restore({ current: list }: ListRef<Item>) {
      if (!list || index === undefined) return;
      await list.scrollToIndex({ index, animated: false });
      restedAt = list.getAbsoluteLastScrollOffset();
    },
  };
}

/**
 * For the ref of a grid: where the window gets another width, as on a turned tablet, its items move, and the list
 * follows the first one that was in view.
 */
export function useKeptPlace<Item>(numberOfColumns: number) {
  const list = useRef<FlashListRef<Item>>(null);
  const { width } = useDebouncedWindowDimensions();
  const [place] = useState(createPlace<Item>);

  useLayoutEffect(() => {
    void place.restore(list);
    // Runs before the list lays out its items for the new width.
    return () => place.note(list);
  }, [place, numberOfColumns, width]);

  return list;
}
