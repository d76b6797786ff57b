import { useState } from 'react';

import { getSubscribedChannelsCount, getCuratedChannelsCount } from '@/api/counters';
import { getCatalogs, getSubscribedCatalogs } from '@/api/own-content';
import { uniqueById } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import type { FilterChip } from '@/models/my-area-filters';
import { setCreatedCatalogsCounter, setSubscibedCatalogsCounter } from '@/store/content-counters';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setCatalogs, setSubscribedCatalogs } from '@/store/my-area';
import { selectCatalogsByKey } from '@/store/my-area-selectors';

import { useCountedList } from '../use-counted-list';

type Key = FilterChip['key'] | undefined;

/** The user's own catalogues, as they were delivered: their records may name another creator. */
const deliveredOwn = new WeakSet<Channel>();

const getOwn: typeof getCatalogs = async (...page) => {
  const catalogs = await getCatalogs(...page);
  catalogs?.forEach((catalog) => deliveredOwn.add(catalog));
  return catalogs;
};

function getSource(key: Key) {
  if (key === 'catalogs') return getOwn;
  return key === 'subscribedCatalogs' ? getSubscribedCatalogs : [getOwn, getSubscribedCatalogs];
}

/**
 * The user's catalogues: their own, then those that they added. The store decides which count as added, but keeps
 * them in an order of its own; here they keep the service's. Those added since then come before the others.
 */
export function useCatalogs() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ userData }) => userData.id);
  const [{ chip, order, known }, setList] = useState<{
    chip: FilterChip | null;
    order?: Channel['id'][];
    /** What the store held when the list last loaded, whether or not it is listed yet. */
    known?: ReadonlySet<Channel['id']>;
  }>({ chip: null });
  const held = useAppSelector((state) => selectCatalogsByKey(state, chip ? String(chip.key) : 'all'));
  const own = useAppSelector(({ myArea }) => myArea.catalogs);
  const created = useAppSelector(({ contentCounters }) => contentCounters.createdCatalogsCounter);
  const added = useAppSelector(({ contentCounters }) => contentCounters.subscribedCatalogsCounter);

  const ownNow = new Set(own);
  const isOwn = (catalog: Channel) => ownNow.has(catalog) || deliveredOwn.has(catalog);
  const byId = new Map(held.map((catalog) => [catalog.id, catalog]));
  const listed = order?.flatMap((id) => byId.get(id) ?? []);
  const news = held.filter(({ id }) => !known?.has(id));
  const catalogs = listed ? uniqueById([...held.filter(isOwn), ...news, ...listed]) : held;

  const keep = (list: Channel[]) => {
    const others = list.filter((catalog) => !isOwn(catalog));
    if (chip?.key !== 'subscribedCatalogs') dispatch(setCatalogs(list.filter(isOwn)));
    // Without a chip, no added ones may only mean that their pages haven't loaded yet.
    if (chip?.key !== 'catalogs' && (others.length || !list.length)) dispatch(setSubscribedCatalogs(others));
    const known = new Set([...held, ...list].map(({ id }) => id));
    setList((current) => ({ ...current, order: list.map(({ id }) => id), known }));
  };

  const readTotals = async () => {
    if (!userId) return;
    const [addedCount, createdCount] = await Promise.all([
      getSubscribedChannelsCount(userId, 'CT'),
      getCuratedChannelsCount(userId, 'CT'),
    ]);
    if (createdCount !== undefined) dispatch(setCreatedCatalogsCounter(createdCount));
    if (addedCount !== undefined) dispatch(setSubscibedCatalogsCounter(addedCount));
  };

  const total = { catalogs: created, subscribedCatalogs: added }[String(chip?.key)] ?? created + added;
  const paging = useCountedList(
    { source: getSource(chip?.key), pageSize: 8, filter: chip?.key.toString(), kept: [catalogs, keep] },
    readTotals,
    { key: 'subscribedCatalogs', total },
  );
  const selectChip = (next: FilterChip | null) => setList({ chip: next });

  return { paging, total, chip, selectChip };
}
