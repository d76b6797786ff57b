import type { ImageSourcePropType } from 'react-native';

import { ANALYTICS_ORIGINS, MEMBER_ORIGINS } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { Member } from '@/models/member';
import type { RouteName } from '@/routes/route-names';
import type { RecentSearch } from '@/store/search';
import { translate } from '@/strings/translate';
import { signed } from '@/strings/words';
import { getArtworkImage } from '@/view-models/artwork-media';
import { getChannelImage } from '@/view-models/channel';
import { getProfileImage } from '@/view-models/profile-image';
import { getUserRole } from '@/view-models/user-role';

export type HitType = RecentSearch['itemType'];

/** A search result. */
export type Hit =
  | { type: 'artwork'; data: Artwork }
  | { type: 'artcast' | 'catalog'; data: Channel }
  | { type: 'member'; data: Member };

/** The page that a hit opens, and the origin that analytics get for it. */
export const HIT_PAGES: Record<HitType, { route: RouteName; origin: string }> = {
  artwork: { route: 'Artwork', origin: ANALYTICS_ORIGINS.SEARCH_RESULTS_ARTWORKS },
  artcast: { route: 'Devozor', origin: ANALYTICS_ORIGINS.SEARCH_RESULTS_ARTCASTS },
  catalog: { route: 'Catalog', origin: ANALYTICS_ORIGINS.SEARCH_RESULTS_CATALOGS },
  member: { route: 'Member', origin: MEMBER_ORIGINS.SEARCH_RESULTS },
};

interface HitTexts {
  image?: ImageSourcePropType;
  title: string;
  subtitle?: string;
}

/** What a row shows of a hit. Lists of one kind leave the kind out. */
export function describeHit({ type, data }: Hit, withKind: boolean): HitTexts {
  if (type === 'member') {
    return {
      image: getProfileImage(data.profile_path, data.id),
      title: data.display_name,
      subtitle: getUserRole(data.organization_type, data.organization_type_other, data.titles),
    };
  }
  const describe = (name: string) => (withKind ? signed(translate('screens').search[type], name) : name);
  if (type === 'artwork') {
    return {
      image: getArtworkImage(data.thumbnail_path, withKind && data.filename.endsWith('.zip')),
      title: data.title,
      subtitle: describe(data.artist.display_name),
    };
  }
  return {
    image: getChannelImage(data),
    title: data.name,
    subtitle: describe(data.curated_by || data.creator.display_name),
  };
}
