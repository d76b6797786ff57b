/*
 * Loads the members for one section of Home and shows them in a row of round cards. The ids in the
 * layout item come first, and a second request fills the places left up to the limit. The row's
 * end tile and its heading both lead to the member search.
 */
import { getMembers } from '@/api/browsing';
import { getUserData } from '@/api/content';
import { ARTIST_CARD_WIDTH, ArtistRoundCard } from '@/components/cards/artist-card/artist-round-card';
import { SkeletonArtistRoundCard } from '@/components/cards/artist-card/skeleton-artist-round-card';
import { CardRow } from '@/components/cards/browse-carousel/card-row';
import { MoreTile } from '@/components/cards/picture-tile/more-tile';
import { uniqueById } from '@/models/by-id';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import type { Member } from '@/models/member';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';

import { useContent } from './use-content';

/**
 * Applies when the layout gives no limit; an explicit 0 is kept.
 */
const DEFAULT_LIMIT = 15;

const showAll = () => NavigationService.navigate('SearchMembers');

/** The members that the layout names, then featured ones. */
async function loadMembers({ ids = [], limit = DEFAULT_LIMIT }: DiscoverLayoutItem) {
  // With a limit of 15 and 4 ids, 11 featured members are requested. If the ids reach or exceed
  // the limit this is zero or negative and the request is skipped; the ids themselves are not cut
  // to the limit.
  const missing = limit - ids.length;
  const [named, featured = []] = await Promise.all([
    Promise.all(ids.map((name) => getUserData(String(name)))),
    // With a limit of 0 the service returns all members.
    missing > 0 ? getMembers(missing) : [],
  ]);
  // Named members come first to keep the layout's order. One that wasn't found is dropped and not
  // replaced, so 4 ids with one missing and 11 featured members give at most 14 cards.
  return uniqueById([...named.filter((member): member is Member => Boolean(member)), ...featured]);
}

/** People to follow. */
export function Members({ data }: { data: DiscoverLayoutItem }) {
  // Until the first load has answered, content is undefined and the row gets an empty list.
  const { content: members = [] } = useContent(() => loadMembers(data));
  return (
    <CardRow
      data={data}
      items={members}
      getKey={({ id }) => `member-${id}`}
      cardWidth={ARTIST_CARD_WIDTH}
      renderCard={(member) => (
        <ArtistRoundCard member={member} from={translate('tabs').discover} origin="DISCOVER" />
      )}
      renderSkeleton={(index) => <SkeletonArtistRoundCard key={index} />}
      skeletonInset={10}
      isHeadingReady
      end={<MoreTile width={ARTIST_CARD_WIDTH} borderRadius={ARTIST_CARD_WIDTH / 2} onPress={showAll} />}
      hasBoldTitle={data.boldTitle ?? false}
      onShowAll={showAll}
      hasButton={false}
    />
  );
}
