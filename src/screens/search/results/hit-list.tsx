import { useEffect } from 'react';

import { PagedList } from '@/components/lists/paged-list/paged-list';
import type { PagedItems } from '@/components/lists/paged-list/use-paged-items';
import type { Identified } from '@/hooks/pager';
import { translate } from '@/strings/translate';

import type { Hit } from '../hits/describe-hit';
import { SearchItem } from '../hits/search-item';
import { type CounterKey, useResults } from './results-context';

interface HitListProps<Item> {
  paging: PagedItems<Item>;
  toHit: (item: Item) => Hit;
  counterKey: CounterKey;
}

/** All hits of one kind. */
export function HitList<Item extends Identified>({ paging, toHit, counterKey }: HitListProps<Item>) {
  const { searchQuery, setCounter } = useResults();
  const { items, hasEnded } = paging;
  const { length } = items;
  useEffect(() => {
    // Not for an empty list, which may only be filtered: the number from before is as good.
    if (length) setCounter(counterKey, hasEnded ? `${length}` : `${length}+`);
  }, [setCounter, counterKey, length, hasEnded]);

  return (
    <PagedList
      paging={paging}
      getKey={({ id }) => `found-${counterKey}-${id}`}
      renderItem={(item) => <SearchItem hit={toHit(item)} searchQuery={searchQuery} />}
      emptyText={translate('alerts').nothingFound}
      sidePadding={0}
      gap={0}
    />
  );
}
