import { useEffect, useEffectEvent, useState } from 'react';

import type { Identified, PageSource } from '@/hooks/pager';
import { useRetry } from '@/hooks/retries';
import { useDidUpdate } from '@/hooks/use-did-update';
import { useLazyLoad } from '@/hooks/use-lazy-load';
import { useWithNews } from '@/hooks/use-with-news';

export interface PagedItems<Item> {
  items: Item[];
  /** The filter that the items belong to. */
  filter?: string;
  /** The first page is loading, and there is nothing to show yet. */
  isLoading: boolean;
  /** The items are being reloaded. */
  isRefreshing: boolean;
  isLoadingMore: boolean;
  hasEnded: boolean;
  /** The first page failed to load. */
  hasFailed: boolean;
  /** A further page failed to load. */
  isPageMissing: boolean;
  loadMore: () => void;
  /** Absent for a list that was loaded whole. */
  refresh?: () => void;
  /** Starts again after a failure. */
  reload: () => void;
}

interface PagedItemsOptions<Item> {
  /** Several are joined: each is read to its end before the next begins. */
  source: PageSource<Item> | PageSource<Item>[];
  pageSize: number;
  load?: number;
  /** Identifies the current filter: each change reloads the list and cancels running requests. */
  filter?: string;
  /** Lets other pages load more of this list. */
  name?: string;
  /** For a list that outlives its screen; any other is kept in the screen's state. */
  kept?: [items: Item[], setItems: (items: Item[]) => void];
}

/** Items found for one filter are not shown for another. */
function useOwnItems<Item>(filter?: string): [Item[], (items: Item[]) => void] {
  const [loaded, setFound] = useState<{ filter?: string; items: Item[] }>({ filter, items: [] });
  const found = useWithNews(loaded);
  return [found.filter === filter ? found.items : [], (items) => setFound({ filter, items })];
}

interface PagedListsOptions<Item> {
  /** Joined one after the other, they are the items. */
  lists: Item[][];
  setters: ((items: Item[]) => void)[];
  /** One for each list. */
  sources: PageSource<Item>[];
  pageSize: number;
  load?: number;
  filter?: string;
  name?: string;
}

/** Like `usePagedItems`, for several lists in the store with a source each. */
export function usePagedLists<Item extends Identified>({
  lists,
  setters,
  sources,
  pageSize,
  load = 2,
  filter,
  name,
}: PagedListsOptions<Item>): PagedItems<Item> {
  const {
    onEndReached,
    loadingMore,
    onRefresh,
    refreshing,
    loaded,
    endReached,
    init,
    hasFailed,
    isPageMissing,
  } = useLazyLoad(lists, setters, sources, pageSize, load, name);

  const items = lists.length > 1 ? lists.flat() : lists[0];
  const isFilled = items.length > 0;
  const begin = useEffectEvent(() => void (isFilled ? onRefresh() : init()));
  useEffect(() => begin(), []);
  useDidUpdate(() => void init(), [filter]);

  const isBeginning = !loaded && !hasFailed;
  // There are items from an earlier visit, but reloading them failed.
  const isStale = hasFailed && isFilled;
  const loadMore = () => void (isStale ? init() : onEndReached());
  useRetry(isPageMissing || isStale, loadMore);
  return {
    items,
    filter,
    isLoading: !isFilled && (isBeginning || refreshing),
    isRefreshing: refreshing || (isFilled && isBeginning),
    isLoadingMore: loadingMore,
    hasEnded: endReached,
    hasFailed: hasFailed && !isFilled,
    isPageMissing: isPageMissing || isStale,
    loadMore,
    refresh: () => void onRefresh(),
    reload: () => void init(),
  };
}

/** The items of a list screen, page by page. Items that are already there show at once and are then reloaded. */
export function usePagedItems<Item extends Identified>({
  source,
  kept,
  ...options
}: PagedItemsOptions<Item>) {
  const own = useOwnItems<Item>(options.filter);
  const [items, setItems] = kept ?? own;
  return usePagedLists({ ...options, lists: [items], setters: [setItems], sources: [source].flat() });
}
