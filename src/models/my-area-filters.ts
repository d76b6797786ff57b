import { translate } from '@/strings/translate';

/** A chip above a list; one with `data` opens the chips under it. */
export interface FilterChip {
  /** What the chip selects by: a name of ours or the id of a set. */
  key: string | number;
  label: string;
  type?: string;
  /** What a chip of the search looks for. */
  value?: string;
  data?: FilterChip[];
}

const texts = translate('filters');

/** Opens the search over the same list, by artist. */
export const ARTISTS_FILTER: FilterChip = { key: 'artists', label: texts.artists };

export const MY_AREA_PORTFOLIO_FILTERS: FilterChip[] = [
  {
    key: 'artworks',
    label: texts.artworks,
    type: 'artworks',
    data: [
      { key: 'consigned', label: texts.consignedToMe },
      { key: 'portfolio', label: texts.uploadedByMe },
    ],
  },
];

export const MY_AREA_VAULT_FILTERS: FilterChip[] = [
  {
    key: 'artworks',
    label: texts.artworks,
    type: 'artworks',
    data: [
      { key: 'collected', label: texts.uploadedByMe },
      { key: 'purchased', label: texts.purchased },
      { key: 'transferred', label: texts.transferredTome },
    ],
  },
];

export const MY_AREA_CATALOG_FILTERS: FilterChip[] = [
  { key: 'subscribedCatalogs', label: texts.byOrvo },
  { key: 'catalogs', label: texts.byMe },
];

const ADD_CONTENT_TO_CHANNEL_FILTERS: FilterChip[] = [
  { key: 'portfolio', label: texts.portfolio },
  { key: 'vault', label: texts.vault },
  { key: 'favorites', label: texts.favorites },
];

/** Where works for a new channel come from; not everybody has a portfolio. */
export const getAddContentToChannelFilters = (withPortfolio: boolean): FilterChip[] =>
  ADD_CONTENT_TO_CHANNEL_FILTERS.filter(({ key }) => withPortfolio || key !== 'portfolio');
