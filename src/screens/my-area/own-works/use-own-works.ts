import { useEffect, useEffectEvent, useState } from 'react';
import { shallowEqual } from 'react-redux';

import { type PagedItems, usePagedLists } from '@/components/lists/paged-list/use-paged-items';
import { wholeList } from '@/components/lists/paged-list/whole-list';
import { useWhenGone } from '@/hooks/use-with-news';
import type { Artwork } from '@/models/artwork';
import { uniqueById } from '@/models/by-id';
import type { FilterChip } from '@/models/my-area-filters';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { OwnArea } from './own-areas';

const PAGE_SIZE = 15;

/** The works of one area: each part page by page, then the sets, which load in one request. */
export function useOwnWorks(area: OwnArea, filter: FilterChip | null) {
  const dispatch = useAppDispatch();
  const filterKey = filter?.key;
  const chosenPart = area.parts.filter(({ key }) => key === filterKey);
  const parts = chosenPart.length ? chosenPart : area.parts;
  const isSet = filter !== null && !chosenPart.length;

  const lists = useAppSelector((state) => parts.map(({ key }) => area.selectByKey(state, key)), shallowEqual);
  const paging = usePagedLists({
    lists,
    setters: parts.map(
      ({ keep }) =>
        (artworks: Artwork[]) =>
          void dispatch(keep(artworks)),
    ),
    sources: parts.map(({ read }) => read),
    pageSize: PAGE_SIZE,
    // Choosing a set doesn't reload the list of all works.
    filter: chosenPart[0]?.key,
  });
  const shown = useAppSelector((state) => area.selectByKey(state, filterKey, true, paging.hasEnded));
  // The same work can be in several parts.
  const items = uniqueById(shown);

  const [counts, setCounts] = useState<Awaited<ReturnType<OwnArea['readCounts']>>>();
  const counter = useAppSelector(area.selectCount);
  const count = () =>
    void area.readCounts().then((counted) => {
      if (!counted) return;
      setCounts(counted);
      dispatch(area.keepCount(counted.sum));
    });
  const loadRest = () => {
    void area.readSets(0).then((sets) => dispatch(area.keepSets(sets)));
    count();
  };
  const begin = useEffectEvent(loadRest);
  useEffect(() => begin(), []);
  useWhenGone(count);

  const refresh = () => {
    paging.refresh?.();
    loadRest();
  };
  const counted = (filterKey !== undefined && counts?.[filterKey]) || (filter ? 0 : counter);
  const works: PagedItems<Artwork> = isSet
    ? { ...wholeList(items), filter: String(filterKey) }
    : { ...paging, items, refresh };
  // The area's count includes works of sets, those of its parts don't. So a completely loaded list is counted itself.
  const total = works.hasEnded ? items.length : counted;
  return { works, refresh, total };
}
