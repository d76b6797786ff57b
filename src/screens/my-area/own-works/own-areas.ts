import { getPortfolioCount, getVaultCount } from '@/api/counters';
import {
  getCollectedArtworks,
  getCollections,
  getConsigned,
  getPortfolio,
  getPurchasedArtworks,
  getTransferredArtworks,
  getVault,
} from '@/api/own-content';
import type { PageSource } from '@/hooks/pager';
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork, ArtworkSet } from '@/models/artwork';
import type { FilterChip } from '@/models/my-area-filters';
import type { AppAction } from '@/store/build-slice';
import { setPortfolioCounter, setVaultCounter } from '@/store/content-counters';
import {
  setCollectedArtworks,
  setCollections,
  setConsigned,
  setPortfolio,
  setPurchasedArtworks,
  setTransferredArtworks,
  setVault,
} from '@/store/my-area';
import {
  selectFiltersForPortfolio,
  selectFiltersForVault,
  selectPortfolioByKey,
  selectVaultByKey,
} from '@/store/my-area-selectors';
import type { RootState } from '@/store/store';
import { translate } from '@/strings/translate';

interface Part {
  /** Key of the chip that shows only this part. */
  key: string;
  read: PageSource<Artwork>;
  keep: (artworks: Artwork[]) => AppAction;
}

/** The user's portfolio or vault: several lists of works, the parts, and sets. */
export interface OwnArea {
  type: 'portfolio' | 'vault';
  context: typeof APP_CONTEXTS.MY_AREA.MY_AREA_PORTFOLIO | typeof APP_CONTEXTS.MY_AREA.MY_AREA_VAULT;
  title: string;
  /** The back button's label, by which a work's page knows that it was opened from the user's own list. */
  from: string;
  parts: Part[];
  readSets: (limit: number) => Promise<ArtworkSet[] | undefined>;
  keepSets: (sets: ArtworkSet[] | undefined) => AppAction;
  selectByKey: (
    state: RootState,
    key?: FilterChip['key'],
    isWithoutSetsUntilEnd?: boolean,
    hasEnded?: boolean,
  ) => Artwork[];
  selectFilters: (state: RootState) => FilterChip[];
  /** Keyed by chip. */
  readCounts: () => Promise<({ sum: number } & Partial<Record<string, number>>) | undefined>;
  keepCount: (count: number) => AppAction;
  selectCount: (state: RootState) => number;
}

const { MY_AREA_PORTFOLIO, MY_AREA_VAULT } = APP_CONTEXTS.MY_AREA;

export const PORTFOLIO: OwnArea = {
  type: 'portfolio',
  context: MY_AREA_PORTFOLIO,
  title: translate('myAreaTitles').myPortfolio,
  from: translate('userAboutPage').portfolio,
  parts: [
    { key: 'portfolio', read: getPortfolio, keep: setPortfolio },
    { key: 'consigned', read: getConsigned, keep: setConsigned },
  ],
  readSets: getCollections,
  keepSets: setCollections,
  selectByKey: selectPortfolioByKey,
  selectFilters: selectFiltersForPortfolio,
  readCounts: getPortfolioCount,
  keepCount: setPortfolioCounter,
  selectCount: ({ contentCounters }) => contentCounters.portfolioCounter,
};

export const VAULT: OwnArea = {
  type: 'vault',
  context: MY_AREA_VAULT,
  title: translate('myAreaTitles').myVault,
  from: translate('userAboutPage').myVault,
  parts: [
    { key: 'collected', read: getCollectedArtworks, keep: setCollectedArtworks },
    { key: 'purchased', read: getPurchasedArtworks, keep: setPurchasedArtworks },
    { key: 'transferred', read: getTransferredArtworks, keep: setTransferredArtworks },
  ],
  readSets: getVault,
  keepSets: setVault,
  selectByKey: selectVaultByKey,
  selectFilters: selectFiltersForVault,
  readCounts: getVaultCount,
  keepCount: setVaultCounter,
  selectCount: ({ contentCounters }) => contentCounters.vaultCounter,
};
