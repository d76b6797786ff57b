import { createSelector } from 'reselect';

import type { Artwork, ArtworkSet } from '@/models/artwork';
import { uniqueById } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import {
  ARTISTS_FILTER,
  MY_AREA_PORTFOLIO_FILTERS,
  MY_AREA_VAULT_FILTERS,
  type FilterChip,
} from '@/models/my-area-filters';
import { translate } from '@/strings/translate';

import type { RootState } from './store';

const selectSubscribedCatalogs = (state: RootState) => state.myArea.subscribedCatalogs;
export const selecetFavorites = (state: RootState) => state.myArea.wishlist;
export const selectSubscribedArtcasts = (state: RootState) => state.myArea.subscribedArtcasts;
/** A set of ids, since every card of a list looks up its channel. */
export const selectSubscribedChannelIds = createSelector(
  [selectSubscribedArtcasts, selectSubscribedCatalogs],
  (artcasts, catalogs): ReadonlySet<Channel['id']> => new Set([...artcasts, ...catalogs].map(({ id }) => id)),
);
export const selectPlaylists = (state: RootState) => state.myArea.artcasts;

type Ids = ReadonlySet<number>;
const idsOf = (...lists: { id: number }[][]): Ids => new Set(lists.flat().map(({ id }) => id));

// Sets of ids, since every card of a long list looks up its record.
export const selectSavedIds = createSelector([selecetFavorites], idsOf);
export const selectAddedChannelIds = createSelector(
  [selectSubscribedArtcasts, selectSubscribedCatalogs],
  idsOf,
);
export const selectFollowedMemberIds = createSelector(
  [(state: RootState) => state.myArea.subscribedMembers],
  idsOf,
);
export const selectFollowedThemeIds = createSelector(
  [(state: RootState) => state.myArea.subscribedThemes],
  idsOf,
);

/** The key of a chip: "all", one of the area's lists, or the id of a set. */
type ContentKey = string | number;

/** One area of the person's artworks: its plain lists by key, in the order of "all", and its sets. */
function artworksByKey(
  lists: Record<string, Artwork[]>,
  sets: ArtworkSet[],
  key: ContentKey,
  withSets: boolean,
) {
  if (key !== 'all') return lists[key] ?? sets.find(({ id }) => id === key)?.artworks ?? [];
  const loose = Object.values(lists).flat();
  return withSets ? uniqueById([...loose, ...sets.flatMap(({ artworks }) => artworks)]) : loose;
}

const keyOf = (_: RootState, key: ContentKey = 'all') => key;

/** The tabs of My Area load page by page: before the last page, works of sets would appear out of order. */
const areSetsIncluded = (_: RootState, _key?: ContentKey, isFromMyAreaTab = false, isAllDataLoaded = false) =>
  !isFromMyAreaTab || isAllDataLoaded;

export const selectVaultByKey = createSelector(
  [
    (state: RootState) => state.myArea.collectedArtworks,
    (state: RootState) => state.myArea.purchasedArtworks,
    (state: RootState) => state.myArea.transferredArtworks,
    (state: RootState) => state.myArea.vault,
    keyOf,
    areSetsIncluded,
  ],
  (collected, purchased, transferred, sets, key, withSets) =>
    artworksByKey({ collected, purchased, transferred }, sets, key, withSets),
);

export const selectPortfolioByKey = createSelector(
  [
    (state: RootState) => state.myArea.portfolio,
    (state: RootState) => state.myArea.consigned,
    (state: RootState) => state.myArea.collections,
    keyOf,
    areSetsIncluded,
  ],
  (portfolio, consigned, sets, key, withSets) => artworksByKey({ portfolio, consigned }, sets, key, withSets),
);

export const selectCatalogsByKey = createSelector(
  [
    (state: RootState) => state.myArea.catalogs,
    selectSubscribedCatalogs,
    (_: RootState, key: string | null = 'all') => key,
  ],
  (catalogs, subscribedCatalogs, key): Channel[] => {
    if (key === 'all') return [...catalogs, ...subscribedCatalogs];
    if (key === 'catalogs') return catalogs;
    return key === 'subscribedCatalogs' ? subscribedCatalogs : [];
  },
);

function withSetChips(filters: FilterChip[], sets: ArtworkSet[]): FilterChip[] {
  const chips = sets.map(({ id, name }) => ({ key: id, label: name }));
  const setsGroup = { key: 'sets', label: translate('filters').sets, data: chips };
  return [...filters, ...(chips.length ? [setsGroup] : []), ARTISTS_FILTER];
}

export const selectFiltersForVault = createSelector([(state: RootState) => state.myArea.vault], (sets) =>
  withSetChips(MY_AREA_VAULT_FILTERS, sets),
);

export const selectFiltersForPortfolio = createSelector(
  [(state: RootState) => state.myArea.collections],
  (sets) => withSetChips(MY_AREA_PORTFOLIO_FILTERS, sets),
);
