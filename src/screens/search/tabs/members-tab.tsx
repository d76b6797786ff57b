/*
 * Shows the members as a paged grid of square cards whose columns follow the window width. Pages
 * of 20 come straight from getMembers, with no filter, and the scroll handler and the room below
 * come from the surrounding tabs.
 */
import { getMembers } from '@/api/browsing';
import { ArtistSquareCard } from '@/components/cards/artist-card/artist-square-card';
import { HelpNote } from '@/components/lists/help-note';
import { PagedList } from '@/components/lists/paged-list/paged-list';
import { usePagedItems } from '@/components/lists/paged-list/use-paged-items';
import { useTabScroll } from '@/components/lists/top-tabs/tab-scroll';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { MEMBER_ORIGINS } from '@/messaging/analytics/names';
import { translate } from '@/strings/translate';
import { getParamsForColumns, MAX_MEMBER_CARD_WIDTH } from '@/theme/metrics';

const SEPARATOR_HEIGHT = 26;

/** The featured members, for the tabs "Artists" and "Members" alike. */
export function MembersTab() {
  const { scrollHandler, roomBelow } = useTabScroll();
  const { width } = useDebouncedWindowDimensions();
  // The debounced width keeps the grid from being laid out again at every step of a resize. The
  // column count and the card width must come from the same call, or the cards would not fit their
  // columns.
  const { numberOfColumns, columnWidth } = getParamsForColumns(
    width,
    MAX_MEMBER_CARD_WIDTH,
    undefined,
    undefined,
    2,
  );
  // Row keys are built from the id, so member 7 gets "member-7".
  return (
    <PagedList
      paging={usePagedItems({ source: getMembers, pageSize: 20 })}
      numberOfColumns={numberOfColumns}
      rowGap={SEPARATOR_HEIGHT}
      getKey={({ id }) => `member-${id}`}
      renderItem={(member) => (
        <ArtistSquareCard
          member={member}
          width={columnWidth}
          from={translate('searchTabs').members}
          origin={MEMBER_ORIGINS.SEARCH}
        />
      )}
      emptyText={null}
      endNote={<HelpNote />}
      scrollHandler={scrollHandler}
      roomBelow={roomBelow}
    />
  );
}
