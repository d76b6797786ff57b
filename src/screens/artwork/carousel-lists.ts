/** The works of a carousel: those of a list in the store, if its context has one. */
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import { selectCollectAws } from '@/store/artworks-lists-selectors';
import { selectPortfolioByKey, selectVaultByKey } from '@/store/my-area-selectors';
import type { RootState } from '@/store/store';

const { MY_AREA } = APP_CONTEXTS;

const NO_ARTWORKS: Artwork[] = [];

export interface CarouselList {
  context?: string;
  /** The filter of the vault or the portfolio. */
  selectedContentKey?: string | number;
  /** The key under which the store keeps a filtered list. */
  dynamicAwsKey?: string;
}

/** The stored list, including unfinished works; empty if the store has none for this context. */
export function selectCarouselData(
  state: RootState,
  { context, selectedContentKey = 'all', dynamicAwsKey }: CarouselList,
): Artwork[] {
  if (context === MY_AREA.MY_AREA_VAULT) return selectVaultByKey(state, selectedContentKey);
  if (context === MY_AREA.MY_AREA_PORTFOLIO) return selectPortfolioByKey(state, selectedContentKey);
  return selectCollectAws(state, context, dynamicAwsKey) ?? NO_ARTWORKS;
}
