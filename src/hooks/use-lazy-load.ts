import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

import { ListPager, type Identified, type PageSource } from './pager';
import { useSharedPager } from './shared-pagers';

const sayItFailed = () => showShortToast(translate('alerts').someErrorHappened);

/**
 * The paging of a list screen: the first page with `init`, the next when the end comes into view, all anew
 * on a pull. The lists stay the screen's own; each has its setter. When what they are filtered by changes, call
 * `init` again: it puts an end to loads that still run.
 *
 * Without an answer the lists stay as they are and people are told, save for the first page: then `hasFailed`
 * asks for `ScreenLoadFailure` with `init` for another try. `isPageMissing` asks for a button under the last item.
 *
 * Other pages can `readOn` in a list with a `name`.
 */
export function useLazyLoad<Item extends Identified>(
  lists: Item[][] = [],
  setters: ((items: Item[]) => void)[] = [],
  sources: PageSource<Item>[] = [],
  pageSize = 15,
  load = 2,
  name?: string,
) {
  const inputs = { lists, setters, sources, pageSize, load };
  const [pager] = useState(() => new ListPager<Item>(inputs, sayItFailed));
  useLayoutEffect(() => pager.takeInputs(inputs));
  useSharedPager(name, pager);

  const { loadingMore, refreshing, loaded, endReached, hasFailed, isPageMissing } = useSyncExternalStore(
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
    hasFailed,
    isPageMissing,
  ] as const;
}
