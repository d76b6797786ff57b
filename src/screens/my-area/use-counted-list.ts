import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { type PagedItems, usePagedItems } from '@/components/lists/paged-list/use-paged-items';
import type { Identified } from '@/hooks/pager';
import { useDidUpdate } from '@/hooks/use-did-update';
import { useWhenGone } from '@/hooks/use-with-news';
import { type PageNavigation, useParams } from '@/routes/use-params';

/**
 * One of the user's own lists, page by page, with its total, which is read again with every reload. Screens
 * that changed something open it with the action "update".
 */
export function useCountedList<Item extends Identified>(
  options: Parameters<typeof usePagedItems<Item>>[0],
  readTotals: () => Promise<void>,
): PagedItems<Item> {
  const navigation = useNavigation<PageNavigation<'MyVault'>>();
  const { action } = useParams('MyVault');
  const paging = usePagedItems(options);

  const isAskedFor = action === 'update';
  const takeNote = useEffectEvent(() => {
    // Cleared, so that coming back later doesn't reload.
    if (isAskedFor) navigation.setParams({ action: undefined });
  });
  useEffect(() => takeNote(), [isAskedFor]);

  const count = useEffectEvent(() => void readTotals());
  useEffect(() => count(), []);
  useWhenGone(() => void readTotals());

  const renewed = (renew?: () => void) => () => {
    void readTotals();
    renew?.();
  };
  useDidUpdate(() => {
    if (isAskedFor) renewed(paging.reload)();
  }, [isAskedFor]);

  return { ...paging, refresh: renewed(paging.refresh), reload: renewed(paging.reload) };
}
