import { useEffect, useEffectEvent, useState } from 'react';

import type { Identified, PageSource } from '@/hooks/pager';
import { useDidUpdate } from '@/hooks/use-did-update';
import { useLazyLoad } from '@/hooks/use-lazy-load';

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
  /** For a list that outlives its screen; any other is the screen's own. */
  kept?: [items: Item[], setItems: (items: Item[]) => void];
}

/** Items that were found for one filter are none of another's. */
function useOwnItems<Item>(filter?: string): [Item[], (items: Item[]) => void] {
  const [found, setFound] = useState<{ filter?: string; items: Item[] }>({ filter, items: [] });
  return [found.filter === filter ? found.items : [], (items) => setFound({ filter, items })];
}

/** The items of a list screen, page by page. What is there already shows at once, and is then renewed. */
export function usePagedItems<Item extends Identified>({
  source,
  pageSize,
  load = 2,
  filter,
  kept,
}: PagedItemsOptions<Item>): PagedItems<Item> {
  const own = useOwnItems<Item>(filter);
  const [items, setItems] = kept ?? own;
  const [
    loadMore,
    isLoadingMore,
    refresh,
    isRefreshing,
    isLoaded,
    hasEnded,
    init,
    ,
    hasFailed,
    isPageMissing,
  ] = useLazyLoad([items], [setItems], [source], pageSize, load);

  const isFilled = items.length > 0;
  const begin = useEffectEvent(() => void (isFilled ? refresh() : init()));
  useEffect(() => begin(), []);
  useDidUpdate(() => void init(), [filter]);

  const isBeginning = !isLoaded && !hasFailed;
  return {
    items,
    filter,
    isLoading: !isFilled && (isBeginning || isRefreshing),
    isRefreshing: isRefreshing || (isFilled && isBeginning),
    isLoadingMore,
    hasEnded,
    hasFailed: hasFailed && !isFilled,
    isPageMissing,
    loadMore: () => void loadMore(),
    refresh: () => void refresh(),
    reload: () => void init(),
  };
}
