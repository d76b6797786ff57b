/**
 * The JSON files that the service publishes to lay out and fill several screens. Each has a copy for production
 * and one for development; most have one for pre-production too.
 */
import { getBranchENV } from '@/environment/environment';
import { PUBLISHED_FILES_URL } from '@/environment/settings';
import type { TextByLanguage } from '@/models/discover-layout-item';
import { readFreshJson } from '@/platform/fresh-json';
import type { ArtcastsRecommendationLayout } from '@/store/layouts';
import { getDataByRole, type RolePresetConfig } from '@/view-models/role-preset';

const addressOf = (name: string, suffix = '') => `${PUBLISHED_FILES_URL}/${name}${suffix}.json`;

const SUFFIXES = new Map([
  ['prod', ''],
  ['pre', '_pre'],
  ['dev', '_dev'],
]);

/** The URL for the current environment; undefined if it is none of the three. */
const inThreeCopies = (name: string) => () => {
  const suffix = SUFFIXES.get(getBranchENV());
  return suffix === undefined ? undefined : addressOf(name, suffix);
};

const inTwoCopies = (name: string) => () => addressOf(name, getBranchENV() === 'prod' ? '' : '_dev');

export const getLandingTourURL = inThreeCopies('landing-tour');
export const getDiscoverStructureURL = inThreeCopies('discover-structure');
export const getMyAreaStructureURL = inTwoCopies('my-area-structure');
export const getGetStartedCarouselURL = inThreeCopies('discover-get-started-carousel');
export const getEditorialURL = inThreeCopies('for-you-editorial-carousel');
export const getMoodsAndMomentsURL = inThreeCopies('moods-and-moments');
export const getSearchOverviewURL = inThreeCopies('search-overview');
export const getFirstUXCarouselURL = inThreeCopies('first-ux-carousel');
export const getTooltipsURL = inThreeCopies('tooltips-config');
export const getSearchSuggestionsURL = inTwoCopies('search-suggestions');
export const getLandngVideosURL = inTwoCopies('landing_videos');
export const getPlayOnURL = inTwoCopies('play-on');
const getArtcastsRecommendationURL = inThreeCopies('artcasts-recommendation');
export const getDevicesAppVesionsURL = inTwoCopies('devices-app-versions');
export const getAtmospheresURL = inThreeCopies('atmospheres');
export const getAtmospheresByParamURL = inThreeCopies('atmospheres-by-param');

// Always the production copies.
export const TV_TEXTS_GENERAL_URL = addressOf('tv-texts-general');
export const ATMOSPHERES_BY_PARAM_URL = addressOf('atmospheres-by-param');
export const BUSINESS_ONBOARDING_CAROUSEL_URL = addressOf('business-onboarding-carousel');

/** Reads a file, bypassing caches. Rejects without a URL, when the file can't be loaded, or when it isn't JSON. */
export async function readPublishedFile<Content>(url: string | undefined): Promise<Content> {
  if (!url) throw new Error('This environment has no copy of the file');
  return readFreshJson(url);
}

/** A section of My Area. */
export interface MyAreaLayoutItem {
  type: string;
  visibility?: boolean;
  limit?: number;
  title?: TextByLanguage;
  icon?: string;
  artworksTitle?: TextByLanguage;
  channelsTitle?: TextByLanguage;
  buttonText?: TextByLanguage;
  channelsCarouselVisible?: boolean;
  /** Misspelt in the published file. */
  artwroksCarouselVisible?: boolean;
}

/** The sections that the signed-in person sees in My Area. Rejects when there is no layout for them. */
export async function getMyAreaLayout(): Promise<MyAreaLayoutItem[]> {
  const config = await readPublishedFile<RolePresetConfig<MyAreaLayoutItem[]>>(getMyAreaStructureURL());
  const items = getDataByRole(config);
  if (!items) throw new Error('My Area has no layout for this kind of member');
  return items.filter(({ visibility }) => visibility);
}

type Recommendations = RolePresetConfig<number[]> & {
  texts: Record<string, Pick<ArtcastsRecommendationLayout, 'title' | 'subtitle'> | undefined>;
};

/** The artcasts to recommend to the signed-in person, under the heading for `key`. Rejects without the file. */
export async function getArtcastsRecommendationLayout(key = 'signUp'): Promise<ArtcastsRecommendationLayout> {
  const config = await readPublishedFile<Recommendations>(getArtcastsRecommendationURL());
  const { title, subtitle } = config.texts[key] ?? {};
  return { ids: getDataByRole(config) ?? [], title, subtitle };
}
