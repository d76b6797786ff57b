/** What Home is made of: the published layout for the signed-in person, and what several of its sections share. */
import { getArtcasts } from '@/api/browsing';
import { getDiscoverStructureURL, readPublishedFile } from '@/api/configuration-files';
import { getWishlistCount } from '@/api/counters';
import { getUserFollowings } from '@/api/own-content';
import { getAllCategories } from '@/api/themes';
import type { DiscoverLayoutItem } from '@/models/discover-layout-item';
import { canChooseHomeLayout } from '@/models/staff';
import { setCategories } from '@/store/art-metadata';
import { setFavoritesCounter } from '@/store/content-counters';
import { setDiscoverArtcasts, setDiscoverArtcastsLoaded } from '@/store/discover';
import {
  type DiscoverLayoutConfig,
  setDiscoverLayout,
  setDiscoverLayoutPresetKey,
  setDiscoverLayoutPresets,
} from '@/store/layouts';
import { replaceOwnLists, setRemembered } from '@/store/my-area';
import { store } from '@/store/store';
import { getPresetKeyByRole, type RolePresetConfig } from '@/view-models/role-preset';

type DiscoverStructure = RolePresetConfig<DiscoverLayoutItem[]> & {
  presetConfigs?: Record<string, DiscoverLayoutConfig>;
};

export interface HomeLayout {
  key: string;
  sections: DiscoverLayoutItem[];
  config: DiscoverLayoutConfig;
  /** For those who may choose between them. */
  presets?: DiscoverStructure['presets'];
}

/** Reads the layout afresh. Rejects when there is none for this kind of member. */
export async function readHomeLayout(): Promise<HomeLayout> {
  const structure = await readPublishedFile<DiscoverStructure>(getDiscoverStructureURL());
  const { userData, layouts } = store.getState();
  const canChoose = canChooseHomeLayout(userData);
  const chosenKey = canChoose ? layouts.selectedDiscoverLayoutPresetKey : null;
  // A key that was chosen once may have left the file since.
  const key = chosenKey && structure.presets[chosenKey] ? chosenKey : getPresetKeyByRole(structure);
  const sections = key && structure.presets[key];
  if (!sections) throw new Error('Home has no layout for this kind of member');
  return {
    key,
    sections: sections.filter(Boolean),
    config: structure.presetConfigs?.[key] ?? {},
    ...(canChoose && { presets: structure.presets }),
  };
}

export function keepHomeLayout({ key, sections, config, presets }: HomeLayout) {
  if (presets) store.dispatch(setDiscoverLayoutPresets(presets));
  store.dispatch(setDiscoverLayout([sections, config]));
  if (key !== store.getState().layouts.selectedDiscoverLayoutPresetKey) {
    store.dispatch(setDiscoverLayoutPresetKey(key));
  }
}

const DEFAULT_AMOUNT = 5;

/** Gives each "featured-artcasts" section the run of the featured artcasts that follows the one before it. */
export function shareOutArtcasts(sections: DiscoverLayoutItem[]): DiscoverLayoutItem[] {
  let next = 0;
  return sections.map((section) => {
    if (section.type !== 'featured-artcasts') return section;
    const offset = next;
    next += section.amount ?? DEFAULT_AMOUNT;
    return { offset, ...section };
  });
}

/** The first section of one of these types says which featured artcasts to load for all. */
const FEATURED_TYPES = [
  'featured-items',
  'vertical-artcast-cards-list',
  'vertical-artcast-cards-carousel',
  'chief-carousel',
  'art-tour-carousel',
];

/**
 * Tells whether there are any. The cards wait for `artcastsLoaded`, so it is set whatever came of the load; what
 * is held gives way to new artcasts only.
 */
export async function loadFeaturedArtcasts(
  sections: DiscoverLayoutItem[],
  isNewest: () => boolean,
): Promise<boolean> {
  const section = sections.find(({ type }) => FEATURED_TYPES.includes(type));
  const artcasts =
    section && (await getArtcasts(section.limit ?? 20, 0, section.load ?? 2, section.artworksLimit ?? 0));
  if (!isNewest()) return true;
  if (artcasts?.length) store.dispatch(setDiscoverArtcasts(artcasts));
  store.dispatch(setDiscoverArtcastsLoaded(true));
  return !artcasts || artcasts.length > 0;
}

/** The quick links wait for `isRemembered`, so it is set whatever came of the load. */
export async function loadCategoriesAndOwnThings(isNewest: () => boolean) {
  const [categories, followings, savedCount] = await Promise.all([
    getAllCategories(),
    getUserFollowings(),
    getWishlistCount(),
  ]);
  if (!isNewest()) return;
  if (categories?.length) store.dispatch(setCategories(categories));
  if (savedCount !== undefined) store.dispatch(setFavoritesCounter(savedCount));
  if (followings) store.dispatch(replaceOwnLists({ subscribedMembers: followings }));
  store.dispatch(setRemembered(true));
}
