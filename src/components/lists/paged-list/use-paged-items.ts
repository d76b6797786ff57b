import { useEffect, useEffectEvent, useState } from 'react';

import type { Identified, PageSource } from '@/hooks/pager';
import { useRetry } from '@/hooks/retries';
import { useDidUpdate } from '@/hooks/use-did-update';
import { useLazyLoad } from '@/hooks/use-lazy-load';
import { useWithNews } from '@/hooks/use-with-news';

export interface PagedItems<Item> {
  items: Item[];
  /** What the list is narrowed to. */
  filter?: string;
  /** The first page is under way, and nothing is there to show. */
  isLoading: boolean;
  /** What is there is being renewed. */
  isRefreshing: boolean;
  isLoadingMore: boolean;
  hasEnded: boolean;
  /** The first page didn't come. */
  hasFailed: boolean;
  /** A further one didn't. */
  isPageMissing: boolean;
  loadMore: () => void;
  /** None for a list that came whole. */
  refresh?: () => void;
  /** After a failure: begins anew. */
  reload: () => void;
}

interface PagedItemsOptions<Item> {
  source: PageSource<Item>;
  pageSize: number;
  load?: number;
  /** Tells one selection from another: the list begins anew whenever it changes, whatever still runs. */
  filter?: string;
  /** For pages that read on in this list. */
  name?: string;
  /** For a list that outlives its screen; any other is the screen's own. */
  kept?: [items: Item[], setItems: (items: Item[]) => void];
}

/** Items that were found for one filter are none of another's. */
function useOwnItems<Item>(filter?: string): [Item[], (items: Item[]) => void] {
  const [loaded, setFound] = useState<{ filter?: string; items: Item[] }>({ filter, items: [] });
  const found = useWithNews(loaded);
  return [found.filter === filter ? found.items : [], (items) => setFound({ filter, items })];
}

interface PagedListsOptions<Item> {
  /** One after another they are the items. */
  lists: Item[][];
  setters: ((items: Item[]) => void)[];
  /** One for each list. */
  sources: PageSource<Item>[];
  pageSize: number;
  load?: number;
  filter?: string;
  name?: string;
}

/** As `usePagedItems`, over several lists of the store of which each has its own source. */
export function usePagedLists<Item extends Identified>({
  lists,
  setters,
  sources,
  pageSize,
  load = 2,
  filter,
  name,
}: PagedListsOptions<Item>): PagedItems<Item> {
  const [
    loadNext,
    isLoadingMore,
    refresh,
    isRefreshing,
    isLoaded,
    hasEnded,
    init,
    ,
    hasFailed,
    isPageMissing,
  ] = useLazyLoad(lists, setters, sources, pageSize, load, name);

  const items = lists.length > 1 ? lists.flat() : lists[0];
  const isFilled = items.length > 0;
  const begin = useEffectEvent(() => void (isFilled ? refresh() : init()));
  useEffect(() => begin(), []);
  useDidUpdate(() => void init(), [filter]);

  const isBeginning = !isLoaded && !hasFailed;
  // An earlier visit left something to show, but it could not be renewed.
  const isStale = hasFailed && isFilled;
  const loadMore = () => void (isStale ? init() : loadNext());
  useRetry(isPageMissing || isStale, loadMore);
  return {
    items,
    filter,
    isLoading: !isFilled && (isBeginning || isRefreshing),
    isRefreshing: isRefreshing || (isFilled && isBeginning),
    isLoadingMore,
    hasEnded,
    hasFailed: hasFailed && !isFilled,
    isPageMissing: isPageMissing || isStale,
    loadMore,
    refresh: () => void refresh(),
    reload: () => void init(),
  };
}

/** The items of a list screen, page by page. What is there already shows at once, and is then renewed. */
export function usePagedItems<Item extends Identified>({
  source,
  kept,
  ...options
}: PagedItemsOptions<Item>) {
  const own = useOwnItems<Item>(options.filter);
  const [items, setItems] = kept ?? own;
  return usePagedLists({ ...options, lists: [items], setters: [setItems], sources: [source] });
}
