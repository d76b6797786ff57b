/** Loads the published layout of Home, and the data that several sections share. */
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
  /** Only for users who may choose a layout. */
  presets?: DiscoverStructure['presets'];
}

/** In the published file a missing field may be null. */
const withoutNulls = (section: DiscoverLayoutItem) =>
  Object.fromEntries(
    Object.entries(section).filter(([, value]) => value !== null),
  ) as unknown as DiscoverLayoutItem;

/** Loads the layout without a cache. Rejects if there is none for the user's role. */
export async function readHomeLayout(): Promise<HomeLayout> {
  const structure = await readPublishedFile<DiscoverStructure>(getDiscoverStructureURL());
  const { userData, layouts } = store.getState();
  const canChoose = canChooseHomeLayout(userData);
  const chosenKey = canChoose ? layouts.selectedDiscoverLayoutPresetKey : null;
  // The chosen layout may no longer exist in the file.
  const key = chosenKey && structure.presets[chosenKey] ? chosenKey : getPresetKeyByRole(structure);
  const sections = key && structure.presets[key];
  if (!sections) throw new Error('Home has no layout for this kind of member');
  return {
    key,
    sections: sections.filter(Boolean).map(withoutNulls),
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

/** Gives each "featured-artcasts" section the next part of the featured artcasts. */
export function shareOutArtcasts(sections: DiscoverLayoutItem[]): DiscoverLayoutItem[] {
  let next = 0;
  return sections.map((section) => {
    if (section.type !== 'featured-artcasts') return section;
    const offset = next;
    next += section.amount ?? DEFAULT_AMOUNT;
    return { offset, ...section };
  });
}

/** The first section of one of these types sets the parameters of the request that all share. */
const FEATURED_TYPES = [
  'featured-items',
  'vertical-artcast-cards-list',
  'vertical-artcast-cards-carousel',
  'chief-carousel',
  'art-tour-carousel',
];

/**
 * `artcastsLoaded` is set even after a failure, because the cards wait for it; existing artcasts are only replaced by
 * new ones.
 */
export async function loadFeaturedArtcasts(sections: DiscoverLayoutItem[], isNewest: () => boolean) {
  const section = sections.find(({ type }) => FEATURED_TYPES.includes(type));
  const artcasts =
    section && (await getArtcasts(section.limit ?? 20, 0, section.load ?? 2, section.artworksLimit ?? 0));
  if (!isNewest()) return;
  if (artcasts?.length) store.dispatch(setDiscoverArtcasts(artcasts));
  store.dispatch(setDiscoverArtcastsLoaded(true));
}

/** `isRemembered` is set even after a failure, because the quick links wait for it. */
export async function loadCategoriesAndOwnThings(isNewest: () => boolean) {
  // Each reply is stored at once: waiting for the others would outdate it.
  const keep = async <Answer>(read: Promise<Answer | undefined>, put: (answer: Answer) => void) => {
    const answer = await read;
    if (answer !== undefined && isNewest()) put(answer);
  };
  await Promise.all([
    keep(getAllCategories(), (categories) => categories.length && store.dispatch(setCategories(categories))),
    keep(getUserFollowings(), (subscribedMembers) => store.dispatch(replaceOwnLists({ subscribedMembers }))),
    keep(getWishlistCount(), (count) => store.dispatch(setFavoritesCounter(count))),
  ]);
  if (isNewest()) store.dispatch(setRemembered(true));
}
