/*
 * Shows the artcasts and the catalogs of the search as two tabs built on one shared component.
 * Each tab hands over a function that turns the current filters into a page source, and
 * ChannelsTab pages through that source and draws the list. The two functions differ in which
 * filters lead to the search and which to the featured query.
 */
import { getArtcasts, getFeaturedArtcastsByParams, getFeaturedCatalogsByParams } from '@/api/browsing';
import { searchArtcastsByTheme, searchCatalogsByTheme } from '@/api/search';
import { ChannelList } from '@/components/cards/channel-card/channel-list';
import { HelpNote } from '@/components/lists/help-note';
import { usePagedItems } from '@/components/lists/paged-list/use-paged-items';
import { FilteredTab } from '@/components/lists/theme-filters/filtered-tab';
import { type Filters, useFilters } from '@/components/lists/theme-filters/use-filters';
import { useTabScroll } from '@/components/lists/top-tabs/tab-scroll';
import type { PageSource } from '@/hooks/pager';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import type { Channel } from '@/models/channel';
import { translate } from '@/strings/translate';

/** A theme alone uses the search; an orientation filters the featured artcasts. */
const artcastsOf = ({ theme, orientation }: Filters): PageSource<Channel> => {
  // Orientation is tested first because it wins over a theme: with both chosen, the theme goes
  // along as a second parameter, and without a theme its id is undefined.
  if (orientation) {
    return (limit, offset, load) =>
      getFeaturedArtcastsByParams(theme?.id, orientation.key, limit, offset, load);
  }
  // With no filter at all the API function itself is the source, so getArtcasts has to accept
  // limit, offset and load in that order.
  if (!theme) return getArtcasts;
  return (limit, offset, load) => searchArtcastsByTheme(theme.id, false, limit, offset, load);
};

const catalogsOf = ({ theme, orientation }: Filters): PageSource<Channel> => {
  // Only a theme on its own uses the search. Theme plus orientation, orientation alone and no
  // filter all fall through to the featured catalogs, where an absent filter is passed as
  // undefined.
  if (theme && !orientation) {
    return (limit, offset, load) => searchCatalogsByTheme(theme.id, false, limit, offset, load);
  }
  return (limit, offset, load) =>
    getFeaturedCatalogsByParams(limit, offset, load, theme?.id, orientation?.key);
};

interface ChannelsTabProps {
  type: Channel['type'];
  sourceOf: (filters: Filters) => PageSource<Channel>;
  from: string;
  origin: string;
  /** Between two columns. */
  gap?: number;
}

function ChannelsTab({ type, sourceOf, from, origin, gap }: ChannelsTabProps) {
  const { scrollHandler, roomBelow } = useTabScroll();
  const filters = useFilters();
  // The source is worked out anew on each render, and filters.key travels with it to identify the
  // selection it belongs to.
  const paging = usePagedItems({ source: sourceOf(filters), pageSize: 8, filter: filters.key });
  return (
    <FilteredTab filters={filters}>
      <ChannelList
        type={type}
        paging={paging}
        gap={gap}
        rowGap={20}
        from={from}
        origin={origin}
        endNote={<HelpNote />}
        scrollHandler={scrollHandler}
        roomBelow={roomBelow}
      />
    </FilteredTab>
  );
}

export const ArtcastsTab = () => (
  <ChannelsTab
    type="AC"
    sourceOf={artcastsOf}
    from={translate('searchTabs').artcasts}
    origin={ANALYTICS_ORIGINS.SEARCH_ARTCASTS}
    gap={40}
  />
);

export const CatalogsTab = () => (
  <ChannelsTab
    type="CT"
    sourceOf={catalogsOf}
    from={translate('searchTabs').catalogs}
    origin={ANALYTICS_ORIGINS.SEARCH_CATALOGS}
  />
);
