/**
 * What each section type of the published Home structure renders. A new section takes one row here, which
 * passes it what it needs. A type without a row renders nothing, so the service may publish types that this
 * version of the app doesn't know.
 *
 * Rows are functions, so a section's module is evaluated only when Home first renders it.
 */
import type { ReactNode } from 'react';

import { ArtcastsList } from '@/components/cards/browse-carousel/artcasts-list';
import { ArworksList } from '@/components/cards/browse-carousel/artworks-list';
import { MediaTypesList } from '@/components/cards/browse-carousel/media-types-list';
import { MoodsMomentsList } from '@/components/cards/browse-carousel/moods-moments-list';
import { ThemesList } from '@/components/cards/browse-carousel/themes-list';
import { ExploreThemes } from '@/components/cards/explore-themes';
import { GetStartedCarousel } from '@/components/pages/get-started-modal/get-started-carousel';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { translate } from '@/strings/translate';

import { ArtTourCarousel } from './sections/art-tour-carousel';
import { ArtTourPicture } from './sections/art-tour-picture';
import { ArtcastsInfo } from './sections/artcasts-info';
import { Atmospheres } from './sections/atmospheres';
import { ChiefCarousel } from './sections/chief-carousel';
import { Editorial } from './sections/editorial/editorial';
import { Favorites } from './sections/favorites';
import { FeaturedArtcasts } from './sections/featured-artcasts';
import { FeaturedArtworksCard } from './sections/featured-artworks-card';
import { FeaturedItems } from './sections/featured-items/featured-items';
import { HashtagsCloud } from './sections/hashtags-cloud';
import { HomeBanner } from './sections/home-banner';
import { Members } from './sections/members';
import { QuickLinks } from './sections/quick-links';
import { RecentlyPlayed } from './sections/recently-played';
import { RecommendedBanner } from './sections/recommended-banner';
import { SubscribedArtcasts } from './sections/subscribed-artcasts';
import { VerticalArtcasts } from './sections/vertical-artcasts';

/** What a row can pass to its section. */
export interface SectionProps {
  /**
   * The published record of this section. Rows pass it on whole, except `how-to-carousel` and
   * `editorial-carousel`, which take only `autoScrollInterval` from it, and `atmospheres-list`,
   * which ignores it.
   */
  data: DiscoverLayoutItem;
  /** Home is loading its structure. */
  isRefreshing: boolean;
  /**
   * Read by the `quick-links` row only. It isn't optional, so the caller has to work it out for
   * every section, whatever its type.
   */
  isFirst: boolean;
}

/**
 * A row only creates the element of its section and calls no hooks itself; the hooks run inside
 * the section once React renders that element. Keep it so: a hook called in a row would belong to
 * whatever component happens to call the function.
 */
type Row = (props: SectionProps) => ReactNode;

/**
 * The keys are the type names as the service publishes them, so renaming one here makes that
 * section disappear from Home. `satisfies` checks every row against `Row` but keeps the exact
 * keys, which `SectionType` is built from; an annotation as `Record<string, Row>` would turn them
 * into plain strings. The props differ by section: some take `isRefreshing`, the card lists call
 * the same value `isRefresh`.
 */
export const SECTIONS = {
  'featured-items': ({ data, isRefreshing }) => <FeaturedItems data={data} isRefreshing={isRefreshing} />,
  'art-tour-carousel': ({ data, isRefreshing }) => (
    <ArtTourCarousel data={data} isRefreshing={isRefreshing} />
  ),
  'how-to-carousel': ({ data }) => <GetStartedCarousel autoScrollInterval={data.autoScrollInterval} />,
  'artcasts-carousel': ({ data }) => <ArtcastsList data={data} />,
  'artworks-carousel': ({ data }) => <ArworksList data={data} />,
  'media-types-island': ({ data, isRefreshing }) => <MediaTypesList data={data} isRefresh={isRefreshing} />,
  'moods-and-moments': ({ data, isRefreshing }) => (
    <MoodsMomentsList data={data} from={translate('from').discover} isRefresh={isRefreshing} />
  ),
  'themes-list': ({ data, isRefreshing }) => <ThemesList data={data} isRefresh={isRefreshing} />,
  'explore-themes': ({ data }) => <ExploreThemes data={data} />,
  'recently-played-content': ({ data }) => <RecentlyPlayed data={data} />,
  'quick-links': ({ data, isFirst }) => <QuickLinks data={data} isFirst={isFirst} />,
  'art-tour-featured-artworks-card': ({ data }) => <FeaturedArtworksCard data={data} />,
  'subscribed-artcasts-carousel': ({ data }) => <SubscribedArtcasts data={data} />,
  'atmospheres-list': ({ isRefreshing }) => <Atmospheres isRefreshing={isRefreshing} />,
  'recommended-banner': ({ data }) => <RecommendedBanner data={data} />,
  'featured-artcasts': ({ data }) => <FeaturedArtcasts data={data} />,
  'favorite-artworks-carousel': ({ data }) => <Favorites data={data} />,
  'editorial-carousel': ({ data }) => <Editorial autoScrollInterval={data.autoScrollInterval} />,
  // Like the other types in `HIDDEN_WHILE_REFRESHING`, this one gets no `isRefreshing`: it is
  // unmounted while the structure loads and starts over with fresh state afterwards. A type taken
  // off that list may need the flag passed here.
  members: ({ data }) => <Members data={data} />,
  // Neither told of a refresh nor listed in `HIDDEN_WHILE_REFRESHING`, so a refresh reaches it
  // through this row only as a new `data` record.
  banner: ({ data }) => <HomeBanner data={data} />,
  'vertical-artcast-cards-section': ({ data, isRefreshing }) => (
    <VerticalArtcasts data={data} isRefreshing={isRefreshing} />
  ),
  'artcasts-info-list': ({ data }) => <ArtcastsInfo data={data} />,
  'hashtags-cloud': ({ data }) => <HashtagsCloud data={data} />,
  'chief-carousel': ({ data, isRefreshing }) => <ChiefCarousel data={data} isRefreshing={isRefreshing} />,
  'art-tour-card': ({ data }) => <ArtTourPicture data={data} />,
} satisfies Record<string, Row>;

/**
 * Follows from the keys above, so a new row extends it by itself. It guards the list below: if the
 * `members` row were removed, the entry 'members' there would no longer compile. The list itself
 * is still typed as plain strings, so that it can be searched for any type the service publishes.
 */
export type SectionType = keyof typeof SECTIONS;

/** Unmounted while the structure loads, so that they reset with every refresh. */
export const HIDDEN_WHILE_REFRESHING: readonly string[] = [
  'how-to-carousel',
  'art-tour-featured-artworks-card',
  'members',
  'editorial-carousel',
] satisfies SectionType[];
