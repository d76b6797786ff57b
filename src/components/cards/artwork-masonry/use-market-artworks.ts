import { useNavigation } from '@react-navigation/native';

import { APP_CONTEXTS, type AppContext } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';
import type { OrientationFilter } from '@/models/orientation-filters';
import type { ArtTheme } from '@/models/theme';
import {
  setAllAwsList,
  setDynamicAwsByTheme,
  setFeaturedAwsList,
  setLatestAwsList,
} from '@/store/artworks-lists';
import { selectCollectAws } from '@/store/artworks-lists-selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const { COLLECT_FEATURED_ARTWORKS, COLLECT_LATEST_ARTWORKS } = APP_CONTEXTS.COLLECT;

/** Key of a filtered list, such as "allAwsByNatureAndPortrait"; undefined without filters. */
export function getDynamicAwsKey(
  theme: ArtTheme | null,
  orientation: OrientationFilter | null,
  list = 'allAws',
): string | undefined {
  const filters = [theme?.name, orientation?.name].filter(Boolean);
  return filters.length ? `${list}By${filters.join('And')}` : undefined;
}

/** Name under which the pager loads further pages of the list. */
export const nameOfList = ({ context, dynamicAwsKey }: { context?: string; dynamicAwsKey?: string }) =>
  [context, dynamicAwsKey].join();

/**
 * One of the lists of works in the store that Search, Collect and the pager share. While another page is on top, only
 * longer lists are accepted: the pager may be showing a work that would be removed.
 */
export function useMarketArtworks(
  context: AppContext,
  dynamicAwsKey?: string,
): [artworks: Artwork[], setArtworks: (artworks: Artwork[]) => void] {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const artworks = useAppSelector((state) => selectCollectAws(state, context, dynamicAwsKey)) ?? NONE;

  const store = (list: Artwork[]) => {
    if (dynamicAwsKey) return setDynamicAwsByTheme({ key: dynamicAwsKey, data: list });
    if (context === COLLECT_FEATURED_ARTWORKS) return setFeaturedAwsList(list);
    return context === COLLECT_LATEST_ARTWORKS ? setLatestAwsList(list) : setAllAwsList(list);
  };
  const setArtworks = (list: Artwork[]) => {
    if (!navigation.isFocused() && list.length <= artworks.length) return;
    dispatch(store(list));
  };
  return [artworks, setArtworks];
}

/** The load level of the list's next page: the pager above the list only needs the lighter records. */
export function useLoadLevel() {
  const navigation = useNavigation();
  return () => (navigation.isFocused() ? 1 : 2);
}

const NONE: Artwork[] = [];
