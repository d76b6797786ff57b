import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

import { ListPager, type Identified, type PageSource } from './pager';
import { useSharedPager } from './shared-pagers';

const sayItFailed = () => showShortToast(translate('alerts').someErrorHappened);

/**
 * The paging of a list screen: loads the first page with `init`, the next when the end comes into view, and reloads
 * on a pull. The lists belong to the screen; each has its setter. Call `init` again when their filter changes: it
 * cancels running requests.
 *
 * A failed request leaves the lists as they are and shows a message, except for the first page: with `hasFailed`,
 * show `ScreenLoadFailure` with `init` to retry. With `isPageMissing`, show a button under the last item.
 *
 * Other pages can load more of a list with a `name` through `readOn`.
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

  const flags = useSyncExternalStore(pager.subscribe, pager.getFlags);
  const { onEndReached, onRefresh, init, setEndReached } = pager;
  return { ...flags, onEndReached, onRefresh, init, setEndReached };
}
