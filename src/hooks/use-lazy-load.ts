import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { Pager, type Identified, type PageSource } from './pager';

/**
 * The paging of a list screen: the first page with `init`, the next when the end comes into view, all anew
 * on a pull. The lists stay the screen's own; each has its setter.
 */
export function useLazyLoad<Item extends Identified>(
  lists: Item[][] = [],
  setters: ((items: Item[]) => void)[] = [],
  sources: PageSource<Item>[] = [],
  pageSize = 15,
  load = 2,
) {
  const inputs = { lists, setters, sources, pageSize, load };
  const [pager] = useState(() => new Pager<Item>(inputs));
  useLayoutEffect(() => pager.takeInputs(inputs));

  const { loadingMore, refreshing, loaded, endReached } = useSyncExternalStore(
    pager.subscribe,
    pager.getFlags,
  );
  return [
    pager.onEndReached,
    loadingMore,
    pager.onRefresh,
    refreshing,
    loaded,
    endReached,
    pager.init,
    pager.setEndReached,
  ] as const;
}
