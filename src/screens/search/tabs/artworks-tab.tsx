/*
 * Shows the works of the market under filters for theme and orientation. The chosen pair decides
 * which API query is paged and, through getDynamicAwsKey, which app context applies. That context
 * and key then go to the kept store, the list name and the masonry, so all of them speak of the
 * same list.
 */
import { getAllArtworks } from '@/api/browsing';
import { ArtworkMasonry } from '@/components/cards/artwork-masonry/artwork-masonry';
import {
  getDynamicAwsKey,
  nameOfList,
  useLoadLevel,
  useMarketArtworks,
} from '@/components/cards/artwork-masonry/use-market-artworks';
import { usePagedItems } from '@/components/lists/paged-list/use-paged-items';
import { FilteredTab } from '@/components/lists/theme-filters/filtered-tab';
import { useFilters } from '@/components/lists/theme-filters/use-filters';
import { useTabScroll } from '@/components/lists/top-tabs/tab-scroll';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';

const { SEARCH_ARTWORKS, SEARCH_DYNAMIC_ARTWORKS } = APP_CONTEXTS.SEARCH;

/** The works of the market. */
export function ArtworksTab() {
  const { scrollHandler, roomBelow } = useTabScroll();
  const filters = useFilters();
  const { theme, orientation } = filters;
  const dynamicAwsKey = getDynamicAwsKey(theme, orientation);
  // A theme and orientation that yield no key fall back to the plain search context. The context
  // and dynamicAwsKey must be passed on together, or the list would be kept and opened under
  // different identities.
  const context = dynamicAwsKey ? SEARCH_DYNAMIC_ARTWORKS : SEARCH_ARTWORKS;
  const loadLevel = useLoadLevel();

  const paging = usePagedItems({
    // The load level is read at each request, not at render.
    source: (limit, offset) => getAllArtworks(limit, offset, loadLevel(), theme?.id, orientation?.key),
    pageSize: 15,
    filter: filters.key,
    kept: useMarketArtworks(context, dynamicAwsKey),
    name: nameOfList({ context, dynamicAwsKey }),
  });

  return (
    <FilteredTab filters={filters} inset={12}>
      <ArtworkMasonry
        paging={paging}
        narrowColumns={2}
        uprightRatio={1 / 0.48}
        otherRatio={1}
        place={{
          context,
          dynamicAwsKey,
          origin: ANALYTICS_ORIGINS.SEARCH_ARTWORKS,
        }}
        scrollHandler={scrollHandler}
        roomBelow={roomBelow}
      />
    </FilteredTab>
  );
}
