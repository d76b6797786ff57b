/*
 * Maps the context of a screen to a list in the artworks-lists slice. Several contexts share one
 * list, so filling it for one screen fills it for the others.
 */
import { APP_CONTEXTS } from '@/models/app-contexts';
import type { Artwork } from '@/models/artwork';

import type { RootState } from './store';

const { DISCOVER, COLLECT, SEARCH } = APP_CONTEXTS;
/**
 * One array for every unknown context: a new [] on each call would look like a change to
 * useSelector and cause needless renders.
 */
const NO_ARTWORKS: Artwork[] = [];

/** The list that a screen of Discover, Collect or Search shows; absent while a dynamic one isn't loaded. */
export function selectCollectAws(
  { artworksLists }: RootState,
  context?: string,
  dynamicAwsKey = '',
): Artwork[] | undefined {
  switch (context) {
    case DISCOVER.DISCOVER_FEATURED_ARTWORKS:
    case COLLECT.COLLECT_FEATURED_ARTWORKS:
      return artworksLists.featuredAwsList;
    case SEARCH.SEARCH_ARTWORKS:
    case DISCOVER.DISCOVER_ALL_ARTWORKS:
    case COLLECT.COLLECT_ALL_ARTWORKS:
      return artworksLists.allAwsList;
    case DISCOVER.DISCOVER_LATEST_ARTWORKS:
    case COLLECT.COLLECT_LATEST_ARTWORKS:
      return artworksLists.latestAwsList;
    case SEARCH.SEARCH_DYNAMIC_ARTWORKS:
    case COLLECT.COLLECT_DYNAMIC_ARTWORKS:
      return artworksLists[dynamicAwsKey];
    default:
      return NO_ARTWORKS;
  }
}
