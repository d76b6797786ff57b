/** The works that people leaf through: where a list of the store stands behind them, it is that list. */
import { getAllArtworks, getArtworks, getLatestArtworks } from '@/api/browsing';
import { APP_CONTEXTS, type AppContext } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import {
  addAwsToAllAwsList,
  addAwsToFeaturedAwsList,
  addAwsToLatestAwsList,
  addDynamicAwsByTheme,
} from '@/store/artworks-lists';
import { selectCollectAws } from '@/store/artworks-lists-selectors';
import { selectPortfolioByKey, selectVaultByKey } from '@/store/my-area-selectors';
import { type RootState, store } from '@/store/store';

const { MY_AREA, DISCOVER, COLLECT, SEARCH } = APP_CONTEXTS;

const NO_ARTWORKS: Artwork[] = [];

export interface CarouselList {
  context?: AppContext;
  /** The filter of the vault or the portfolio. */
  selectedContentKey?: string | number;
  /** The key under which the store keeps a filtered list. */
  dynamicAwsKey?: string;
  filterParams?: { theme?: number | string | null; portrait?: boolean | null };
}

/** As it is stored, unfinished works included; empty when the store has none for this context. */
export function selectCarouselData(
  state: RootState,
  { context, selectedContentKey = 'all', dynamicAwsKey }: CarouselList,
): Artwork[] {
  if (context === MY_AREA.MY_AREA_VAULT) return selectVaultByKey(state, selectedContentKey);
  if (context === MY_AREA.MY_AREA_PORTFOLIO) return selectPortfolioByKey(state, selectedContentKey);
  return selectCollectAws(state, context, dynamicAwsKey) ?? NO_ARTWORKS;
}

const PAGE_SIZE = 15;
const LOAD = 2;
/** The service leaves some works out of a page, so a short page isn't always the last one. */
const LAST_PAGE_SIZE = 10;

function sourceOf({ context, dynamicAwsKey = '', filterParams }: CarouselList) {
  switch (context) {
    case COLLECT.COLLECT_ALL_ARTWORKS:
    case SEARCH.SEARCH_ARTWORKS:
    case DISCOVER.DISCOVER_ALL_ARTWORKS:
      return { fetch: getAllArtworks, add: addAwsToAllAwsList };
    case COLLECT.COLLECT_LATEST_ARTWORKS:
    case DISCOVER.DISCOVER_LATEST_ARTWORKS:
      return { fetch: getLatestArtworks, add: addAwsToLatestAwsList };
    case COLLECT.COLLECT_FEATURED_ARTWORKS:
    case DISCOVER.DISCOVER_FEATURED_ARTWORKS:
      return { fetch: getArtworks, add: addAwsToFeaturedAwsList };
    case COLLECT.COLLECT_DYNAMIC_ARTWORKS:
    case SEARCH.SEARCH_DYNAMIC_ARTWORKS:
      return {
        fetch: dynamicAwsKey.includes('featured')
          ? getArtworks
          : dynamicAwsKey.includes('latest')
            ? getLatestArtworks
            : getAllArtworks,
        add: (data: Artwork[]) => addDynamicAwsByTheme({ key: dynamicAwsKey, data }),
        filter: filterParams,
      };
    default:
      return undefined;
  }
}

/** Adds the next works to the store's list. True once there are no more; a load without an answer tells nothing. */
export async function loadMore(list: CarouselList): Promise<boolean> {
  const source = sourceOf(list);
  if (!source) return true;
  const { fetch, add, filter } = source;
  const offset = selectCarouselData(store.getState(), list).length;
  const page = await fetch(PAGE_SIZE, offset, LOAD, filter?.theme, filter?.portrait);
  if (!page) return false;
  store.dispatch(add(page));
  return page.length <= LAST_PAGE_SIZE;
}
