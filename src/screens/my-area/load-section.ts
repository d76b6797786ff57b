/** What each section of My area loads from the service, and where it is stored. */
import { loadDisplays } from '@/actions/displays/load-displays';
import { letGoOfRemoved } from '@/actions/own-lists/let-go-of-removed';
import { newestLoad } from '@/actions/timing/newest-load';
import type { MyAreaLayoutItem } from '@/api/configuration-files';
import {
  getArtcasts,
  getCatalogs,
  getCollectedArtworks,
  getCollections,
  getConsigned,
  getPortfolio,
  getPurchasedArtworks,
  getSubscribedArtcasts,
  getSubscribedCatalogs,
  getTransferredArtworks,
  getUserFollowings,
  getVault,
  getWishlist,
} from '@/api/own-content';
import { getSubscribedThemes } from '@/api/themes';
import { isPortfolioAvailable } from '@/models/roles';
import type { AppAction } from '@/store/build-slice';
import {
  type OwnLists,
  replaceOwnLists,
  setArtcasts,
  setCatalogs,
  setCollectedArtworks,
  setCollections,
  setConsigned,
  setPortfolio,
  setPurchasedArtworks,
  setSubscribedArtcasts,
  setSubscribedCatalogs,
  setSubscribedThemes,
  setTransferredArtworks,
  setVault,
  setWishlist,
} from '@/store/my-area';
import { store } from '@/store/store';

const DEFAULT_LIMIT = 15;

type IsNewest = () => boolean;
/** Resolves to the number of items received; undefined if the request failed. */
type Source = (limit: number, isNewest: IsNewest) => Promise<number | undefined>;
/** Whether the service answered. */
type Load = (limit: number | undefined, isNewest: IsNewest) => Promise<boolean>;

/** A page of a `growing` list is added to the stored items, which may have been removed on another device. */
const source =
  <Item extends { id: number }>(
    read: (limit: number, offset: number, load: number) => Promise<Item[] | undefined>,
    keep: (items: Item[]) => AppAction,
    growing?: keyof OwnLists,
  ): Source =>
  async (limit, isNewest) => {
    const items = await read(limit, 0, 2);
    // A failed request leaves the store as it is.
    if (items && isNewest()) {
      store.dispatch(keep(items));
      // A short page is the whole list: other stored items may have been removed.
      if (growing && items.length < limit) void letGoOfRemoved(growing, items);
    }
    return items?.length;
  };

/** Asks each source for as many items as are still missing after those before it. */
const filledFrom =
  (...sources: Source[]): Load =>
  async (limit = DEFAULT_LIMIT, isNewest) => {
    let missing = limit;
    let isAnswered = true;
    for (const read of sources) {
      const count = await read(missing, isNewest);
      if (!isNewest()) break;
      isAnswered &&= count !== undefined;
      missing -= count ?? 0;
      if (missing <= 0) break;
    }
    return isAnswered;
  };

/** For lists where a limit of 0 means the default, not all. */
const atLeastSome =
  (load: Load): Load =>
  (limit, isNewest) =>
    load(limit || DEFAULT_LIMIT, isNewest);

const loadPortfolio = filledFrom(
  source(getPortfolio, setPortfolio),
  source(getConsigned, setConsigned),
  source(getCollections, setCollections),
);

const LOADS: Partial<Record<string, Load>> = {
  displays: async () => (await loadDisplays()) !== undefined,
  porfolio: async (limit, isNewest) => {
    const { title, organization_type } = store.getState().userData;
    return !isPortfolioAvailable(title, organization_type) || loadPortfolio(limit, isNewest);
  },
  vault: filledFrom(
    source(getCollectedArtworks, setCollectedArtworks),
    source(getPurchasedArtworks, setPurchasedArtworks),
    source(getTransferredArtworks, setTransferredArtworks),
    source(getVault, setVault),
  ),
  catalogs: filledFrom(
    source(getCatalogs, setCatalogs),
    source(getSubscribedCatalogs, setSubscribedCatalogs, 'subscribedCatalogs'),
  ),
  'favorite-artworks': atLeastSome(filledFrom(source(getWishlist, setWishlist, 'wishlist'))),
  artcasts: atLeastSome(
    filledFrom(source(getSubscribedArtcasts, setSubscribedArtcasts, 'subscribedArtcasts')),
  ),
  playlists: filledFrom(source(getArtcasts, setArtcasts)),
  // All of them: every card asks this list whether its member is followed.
  'favorite-members': async (_, isNewest) => {
    const subscribedMembers = await getUserFollowings();
    if (subscribedMembers && isNewest()) store.dispatch(replaceOwnLists({ subscribedMembers }));
    return subscribedMembers !== undefined;
  },
  themes: async (_, isNewest) => {
    const themes = await getSubscribedThemes();
    if (themes && isNewest()) store.dispatch(setSubscribedThemes(themes));
    return themes !== undefined;
  },
};

const starts = new Map<string, ReturnType<typeof newestLoad>>();

/**
 * Loads the section's content, if it has any; resolves to whether the service answered. Only a section's
 * newest load is stored.
 */
export async function loadSection({ type, limit }: MyAreaLayoutItem): Promise<boolean> {
  const load = Object.hasOwn(LOADS, type) && LOADS[type];
  if (!load) return true;
  const start = starts.get(type) ?? newestLoad();
  starts.set(type, start);
  return load(limit, start()).catch(() => false);
}
