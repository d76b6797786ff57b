import { useState } from 'react';

import { getAllArtworks, getArtworks, getLatestArtworks } from '@/api/browsing';
import { ArtworkCardFooter } from '@/components/cards/artwork-masonry/artwork-card-footer';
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
import { ANALYTICS_ORIGINS, ENTITY_LISTS } from '@/messaging/analytics/names';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { translate } from '@/strings/translate';

import { ListHead } from './list-head';
import { toViews } from './views';

const { COLLECT } = APP_CONTEXTS;

const VIEWS = toViews('all', 'featured', 'latest');
const SOURCES = { all: getAllArtworks, featured: getArtworks, latest: getLatestArtworks };
const CONTEXTS = {
  all: COLLECT.COLLECT_ALL_ARTWORKS,
  featured: COLLECT.COLLECT_FEATURED_ARTWORKS,
  latest: COLLECT.COLLECT_LATEST_ARTWORKS,
};
const TILE_RATIO = 1.59;

/** The works of the market. */
export function CollectArtworks() {
  const { scrollHandler, roomBelow } = useTabScroll();
  const [view, setView] = useState(VIEWS[0]);
  const filters = useFilters();
  const { theme, orientation } = filters;
  const dynamicAwsKey = getDynamicAwsKey(theme, orientation, `${view.key}Aws`);
  const context = dynamicAwsKey ? COLLECT.COLLECT_DYNAMIC_ARTWORKS : CONTEXTS[view.key];
  const loadLevel = useLoadLevel();

  const paging = usePagedItems({
    source: (limit, offset) => SOURCES[view.key](limit, offset, loadLevel(), theme?.id, orientation?.key),
    pageSize: 15,
    filter: `${view.key}-${filters.key}`,
    kept: useMarketArtworks(context, dynamicAwsKey),
    name: nameOfList({ context, dynamicAwsKey }),
  });

  return (
    <FilteredTab filters={filters}>
      <ArtworkMasonry
        paging={paging}
        uprightRatio={TILE_RATIO}
        otherRatio={1 / TILE_RATIO}
        rowGap={0}
        place={{
          context,
          dynamicAwsKey,
          from: translate('from').collect,
          origin: ANALYTICS_ORIGINS.COLLECT_ARTWORKS,
        }}
        renderFooter={(artwork) => <ArtworkCardFooter artwork={artwork} />}
        header={
          <ListHead
            title={translate('discoverArtworks')[view.key]}
            section="artworks"
            isRefreshing={paging.isRefreshing}
            type={ENTITY_LISTS.ARTWORKS}
            views={VIEWS}
            selected={view}
            onApply={setView}
          />
        }
        scrollHandler={scrollHandler}
        roomBelow={roomBelow}
      />
    </FilteredTab>
  );
}
