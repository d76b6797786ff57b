import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { letGoOfRemoved } from '@/actions/own-lists/let-go-of-removed';
import { type PagedItems, usePagedItems } from '@/components/lists/paged-list/use-paged-items';
import type { Identified } from '@/hooks/pager';
import { useDidUpdate } from '@/hooks/use-did-update';
import { useWhenGone } from '@/hooks/use-with-news';
import { type PageNavigation, useParams } from '@/routes/use-params';
import type { OwnLists } from '@/store/my-area';

/**
 * One of the user's own lists, page by page, with its total, which is read again with every reload. Screens
 * that changed something open it with the action "update".
 *
 * Loading only adds to a `growing` list: what was removed on another device leaves it at a pull, or when it holds more
 * than the service counts (`total`; 0 while that isn't known).
 */
export function useCountedList<Item extends Identified>(
  options: Parameters<typeof usePagedItems<Item>>[0],
  readTotals: () => Promise<void>,
  growing?: { key: keyof OwnLists; total: number },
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

  const letGo = () => {
    if (growing) void letGoOfRemoved(growing.key);
  };
  const shorten = useEffectEvent(letGo);
  const isTooLong = Boolean(growing?.total && paging.items.length > growing.total);
  useEffect(() => {
    if (isTooLong) shorten();
  }, [isTooLong]);

  const renewed = (renew?: () => void) => () => {
    void readTotals();
    renew?.();
  };
  useDidUpdate(() => {
    if (isAskedFor) renewed(paging.reload)();
  }, [isAskedFor]);

  const refresh = () => {
    letGo();
    paging.refresh?.();
  };
  return { ...paging, refresh: renewed(refresh), reload: renewed(paging.reload) };
}
