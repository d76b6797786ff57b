/*
 * Fills the tabs after the first with the full lists of a member's artworks, artcasts and
 * catalogs. The lists come from useMember, which throws outside the page's provider, and were
 * loaded beforehand, so wholeList passes them to components that take paging. MemberPage registers
 * each of these tabs only if its list has items.
 */
import { ArtworkCardFooter } from '@/components/cards/artwork-masonry/artwork-card-footer';
import { ArtworkMasonry } from '@/components/cards/artwork-masonry/artwork-masonry';
import { ChannelList } from '@/components/cards/channel-card/channel-list';
import { wholeList } from '@/components/lists/paged-list/whole-list';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { isArtFan } from '@/models/roles';
import { translate } from '@/strings/translate';
import { MAX_ARTWORK_CARD_WIDTH } from '@/theme/metrics';

import { useMember } from './member-context';

const { USER_PLAYLISTS, USER_ARTCASTS } = APP_CONTEXTS.USER;

/** Width to height of a landscape tile, height to width of a portrait one. */
const TILE_RATIO = 1.59;
const ROOM_ABOVE = 24;

const from = translate('screensNames').member;

export function Artworks() {
  const { artworks, isSignedIn, origins } = useMember();
  // 1 / 1.59 is about 0.63, so both ratios are height to width: a tile 200 wide is 318 high if
  // upright and about 126 otherwise.
  return (
    <ArtworkMasonry
      paging={wholeList(artworks)}
      targetWidth={MAX_ARTWORK_CARD_WIDTH}
      uprightRatio={TILE_RATIO}
      otherRatio={1 / TILE_RATIO}
      rowGap={0}
      isUserAuthorized={isSignedIn}
      place={{ from, origin: origins?.MEMBER_ARTWORKS_PAGE }}
      renderFooter={(artwork) => <ArtworkCardFooter artwork={artwork} />}
    />
  );
}

export function Artcasts() {
  // The test on the first title below matches the one for the tab's title in MemberPage, so
  // context and title agree on playlists or artcasts.
  const { member, artcasts, isSignedIn, origins } = useMember();
  return (
    <ChannelList
      type="AC"
      paging={wholeList(artcasts)}
      context={isArtFan(member.titles?.[0]) ? USER_PLAYLISTS : USER_ARTCASTS}
      from={from}
      origin={origins?.MEMBER_ARTCASTS_PAGE}
      isUserAuthorized={isSignedIn}
      roomAbove={ROOM_ABOVE}
    />
  );
}

export function Catalogs() {
  const { catalogs, isSignedIn, origins } = useMember();
  return (
    <ChannelList
      type="CT"
      paging={wholeList(catalogs)}
      from={from}
      origin={origins?.MEMBER_CATALOGS_PAGE}
      isUserAuthorized={isSignedIn}
      rowGap={30}
      roomAbove={ROOM_ABOVE}
    />
  );
}
