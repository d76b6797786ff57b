/*
 * Configures BrowseCarousel for members, with round cards and a final tile that leads to the full
 * list. Unlike a section that passes its layout data on whole, it picks three fields, so the
 * layout has no say in the count or the button.
 */
import { getMembers } from '@/api/browsing';
import { ARTIST_CARD_WIDTH, ArtistRoundCard } from '@/components/cards/artist-card/artist-round-card';
import { SkeletonArtistRoundCard } from '@/components/cards/artist-card/skeleton-artist-round-card';
import { MoreTile } from '@/components/cards/picture-tile/more-tile';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { translate } from '@/strings/translate';

import { BrowseCarousel } from './browse-carousel';

const LIMIT = 15;

/** Featured members, on the overview of Search. */
export function MembersList({ data: { type, title, subtitle } }: { data: DiscoverLayoutItem }) {
  // Without noMoreButton in the data, the carousel shows its button. Half the width as the radius
  // rounds the last tile like the cards.
  return (
    <BrowseCarousel
      data={{ type, title, subtitle }}
      load={() => getMembers(LIMIT)}
      route="SearchMembers"
      getKey={({ id }) => `member-${id}`}
      cardWidth={ARTIST_CARD_WIDTH}
      renderCard={(member) => <ArtistRoundCard member={member} from={translate('from').overview} />}
      renderMoreCard={(onPress) => (
        <MoreTile width={ARTIST_CARD_WIDTH} borderRadius={ARTIST_CARD_WIDTH / 2} onPress={onPress} />
      )}
      renderSkeleton={(index) => <SkeletonArtistRoundCard key={index} />}
      skeletonInset={10}
    />
  );
}
