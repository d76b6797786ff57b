/** The chips of the two searches in the person's own lists. */
import { translate } from '@/strings/translate';

import { APP_CONTEXTS } from './app-contexts';
import type { Artwork, ArtworkSet } from './artwork';
import { type FilterChip, MY_AREA_PORTFOLIO_FILTERS, MY_AREA_VAULT_FILTERS } from './my-area-filters';

const texts = translate('filters');

export const MY_AREA_CONTENT_KEYS = {
  PORTFOLIO: 'portfolio',
  VAULT: 'vault',
  FAVORITES: 'favorites',
  PLAYLISTS: 'playlits',
  ARTCASTS: 'artcasts',
  CATALOGS: 'catalogs',
  DISPLAYS: 'displays',
} as const;

const PORTFOLIO_FILTER: FilterChip = { key: MY_AREA_CONTENT_KEYS.PORTFOLIO, label: texts.myPortfolio };

const MY_AREA_FILTERS: FilterChip[] = [
  { key: MY_AREA_CONTENT_KEYS.VAULT, label: texts.myVault },
  { key: MY_AREA_CONTENT_KEYS.PLAYLISTS, label: texts.playlists },
  { key: MY_AREA_CONTENT_KEYS.FAVORITES, label: texts.favorites },
  { key: MY_AREA_CONTENT_KEYS.ARTCASTS, label: texts.artcasts },
  { key: MY_AREA_CONTENT_KEYS.CATALOGS, label: texts.catalogs },
  { key: MY_AREA_CONTENT_KEYS.DISPLAYS, label: texts.displays },
];

/** The kinds of content that the search across all of My area knows; not everybody has a portfolio. */
export const getMyAreaFilters = (withPortfolio: boolean): FilterChip[] =>
  withPortfolio ? [PORTFOLIO_FILTER, ...MY_AREA_FILTERS] : MY_AREA_FILTERS;

/** The groups and chips of the search in one list. */
const MY_AREA_SEARCH_FILTERS_KEYS = {
  ARTISTS: 'artists',
  ARTWORKS: 'artworks',
  SETS: 'sets',
  SORT_BY_TITLE: 'sortByTitle',
  SORT_BY_DATE: 'sortByDate',
  SORT_BY_ALPHABETICALLY: 'sortByAlphabetically',
  SORT_BY_REVERSE_ALPHABETICAL: 'sortByReverseAlphabetical',
  SORT_BY_OLDEST: 'sortByOldest',
  SORT_BY_NEWEST: 'sortByNewest',
} as const;

const KEYS = MY_AREA_SEARCH_FILTERS_KEYS;

/** For lists of channels. */
export const SEARCH_CHANNEL_FILTERS: FilterChip[] = [
  {
    key: KEYS.SORT_BY_TITLE,
    label: texts.sortByTitle,
    data: [
      { key: KEYS.SORT_BY_ALPHABETICALLY, label: texts.az, type: 'sorting' },
      { key: KEYS.SORT_BY_REVERSE_ALPHABETICAL, label: texts.za, type: 'sorting' },
    ],
  },
  {
    key: KEYS.SORT_BY_DATE,
    label: texts.sortByDate,
    data: [
      { key: KEYS.SORT_BY_OLDEST, label: texts.oldestFirst, type: 'sorting' },
      { key: KEYS.SORT_BY_NEWEST, label: texts.newestFisrt, type: 'sorting' },
    ],
  },
];

/** Each artist once, with the number of their works, in the order of the list. */
function getArtistsFilters(artworks: Artwork[]): FilterChip[] {
  const counts = new Map<string, number>();
  for (const { artist } of artworks) {
    const name = artist.display_name.trim();
    counts.set(name, (counts.get(name) ?? 0) + 1);
  }
  return [...counts].map(([value, count], index) => {
    const label = `${value} (${count})`;
    return { key: `artist-${label}-${index}`, label, value, type: 'artist' };
  });
}

const { MY_AREA_PORTFOLIO, MY_AREA_VAULT } = APP_CONTEXTS.MY_AREA;

/** For lists of works: where they come from, their sets and their artists, as far as there are any. */
export function getSearchArtworkFilters(
  artworks: Artwork[],
  sets: ArtworkSet[] | undefined,
  context: string,
): FilterChip[] {
  const sources =
    (context === MY_AREA_VAULT && MY_AREA_VAULT_FILTERS) ||
    (context === MY_AREA_PORTFOLIO && MY_AREA_PORTFOLIO_FILTERS) ||
    [];
  const groups: FilterChip[] = [
    {
      key: KEYS.SETS,
      label: texts.sets,
      data: sets?.map(({ id, name }) => ({ key: id, label: name, type: 'set' })),
    },
    { key: KEYS.ARTISTS, label: texts.artists, data: getArtistsFilters(artworks) },
  ];
  return [...sources, ...groups.filter(({ data }) => data?.length)];
}
