/** What each section of My area reads from the service, and where it is kept. */
import { letGoOfRemoved } from '@/actions/let-go-of-removed';
import { loadDisplays } from '@/actions/load-displays';
import { newestLoad } from '@/actions/newest-load';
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
/** Gives how many there were; nothing without an answer. */
type Source = (limit: number, isNewest: IsNewest) => Promise<number | undefined>;
/** Tells whether the service answered. */
type Load = (limit: number | undefined, isNewest: IsNewest) => Promise<boolean>;

/** A page of a `growing` list adds to what is held, which may have been removed on another device. */
const source =
  <Item extends { id: number }>(
    read: (limit: number, offset: number, load: number) => Promise<Item[] | undefined>,
    keep: (items: Item[]) => AppAction,
    growing?: keyof OwnLists,
  ): Source =>
  async (limit, isNewest) => {
    const items = await read(limit, 0, 2);
    // What can't be read stays as it was.
    if (items && isNewest()) {
      store.dispatch(keep(items));
      // The end of the list is in sight: what else is held may be gone.
      if (growing && items.length < limit) void letGoOfRemoved(growing, items);
    }
    return items?.length;
  };

/** Each source is asked for what those before it left open. */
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

/** For lists of which 0 means the usual amount, not all. */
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

/** Loads what the section shows, if anything, and tells whether the service answered. A newer load overtakes it. */
export async function loadSection({ type, limit }: MyAreaLayoutItem): Promise<boolean> {
  const load = Object.hasOwn(LOADS, type) && LOADS[type];
  if (!load) return true;
  const start = starts.get(type) ?? newestLoad();
  starts.set(type, start);
  return load(limit, start()).catch(() => false);
}
