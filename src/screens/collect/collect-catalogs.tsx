/*
 * Shows the market's catalogues as a paged list that can be filtered and switched between three
 * views. The chosen view picks the fetch function, and the filters add a theme and an orientation
 * to its arguments. View and filters together also form the key handed to the paging hook. The
 * list's head gets the same view state, so a choice made there comes back here as another source.
 */
import { useState } from 'react';

import { geAllCatalogsByParams, geLatestCatalogsByParams, getFeaturedCatalogsByParams } from '@/api/browsing';
import { ChannelList } from '@/components/cards/channel-card/channel-list';
import { HelpNote } from '@/components/lists/help-note';
import { usePagedItems } from '@/components/lists/paged-list/use-paged-items';
import { FilteredTab } from '@/components/lists/theme-filters/filtered-tab';
import { useFilters } from '@/components/lists/theme-filters/use-filters';
import { useTabScroll } from '@/components/lists/top-tabs/tab-scroll';
import { ANALYTICS_ORIGINS, ENTITY_LISTS } from '@/messaging/analytics/names';
import { translate } from '@/strings/translate';

import { ListHead } from './list-head';
import { toViews } from './views';

/**
 * The labels are looked up once, as the module loads.
 */
const VIEWS = toViews('featured', 'latest', 'all');
/**
 * All three are called with the same arguments, so they must keep one signature. A view added to
 * VIEWS needs its entry here.
 */
const SOURCES = {
  featured: getFeaturedCatalogsByParams,
  latest: geLatestCatalogsByParams,
  all: geAllCatalogsByParams,
};

/** The catalogues of the market. */
export function CollectCatalogs() {
  const { scrollHandler, roomBelow } = useTabScroll();
  // The first view in VIEWS, featured, is the one the screen opens with.
  const [view, setView] = useState(VIEWS[0]);
  const filters = useFilters();
  const { theme, orientation } = filters;
  const paging = usePagedItems({
    // With no theme or orientation chosen, undefined is passed in its place.
    source: (limit, offset, load) => SOURCES[view.key](limit, offset, load, theme?.id, orientation?.key),
    pageSize: 8,
    filter: `${view.key}-${filters.key}`,
  });

  return (
    <FilteredTab filters={filters}>
      <ChannelList
        type="CT"
        paging={paging}
        from={translate('from').collect}
        origin={ANALYTICS_ORIGINS.COLLECT_CATALOGS}
        header={
          <ListHead
            title={translate('discoverCatalogs')[view.key]}
            section="catalogs"
            isRefreshing={paging.isRefreshing}
            type={ENTITY_LISTS.CATALOGS}
            views={VIEWS}
            selected={view}
            onApply={setView}
          />
        }
        endNote={<HelpNote />}
        scrollHandler={scrollHandler}
        roomBelow={roomBelow}
      />
    </FilteredTab>
  );
}
