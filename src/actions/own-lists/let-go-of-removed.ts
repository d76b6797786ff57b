import { getDeviceArtworksByRange } from '@/api/content';
import { getSubscribedArtcasts, getSubscribedCatalogs, getUserFollowings } from '@/api/own-content';
import { type OwnLists, replaceOwnLists } from '@/store/my-area';
import { hasMovedSince, readListClock } from '@/store/own-list-changes';
import { store } from '@/store/store';

interface Identified {
  id: number;
}

type Check = (ids: number[]) => Promise<Identified[] | undefined>;

/**
 * Returns those of the records that are still in the user's list; undefined if the request fails. Channels that their
 * creator has hidden come only with the list itself, not by id.
 */
const CHECKS: Record<keyof OwnLists, Check> = {
  wishlist: async (ids) =>
    (await getDeviceArtworksByRange(ids))?.filter((artwork) => artwork.in_wishlist !== false),
  subscribedArtcasts: () => getSubscribedArtcasts(0),
  subscribedCatalogs: () => getSubscribedCatalogs(0),
  subscribedMembers: () => getUserFollowings(),
};

/** How many works are asked about at once. The other lists are read whole. */
const CHUNK = 200;

/**
 * Loading the user's lists page by page only adds records. This removes those that were removed on another device: it
 * checks every record in the store that isn't among the just `delivered` ones.
 */
export async function letGoOfRemoved(key: keyof OwnLists, delivered: Identified[] = []) {
  const heldNow = (): Identified[] => store.getState().myArea[key];
  const known = new Set(delivered.map(({ id }) => id));
  const unsure = heldNow().flatMap(({ id }) => (known.has(id) ? [] : [id]));
  const size = key === 'wishlist' ? CHUNK : unsure.length;
  for (let start = 0; start < unsure.length; start += size) {
    const asked = unsure.slice(start, start + size);
    const then = readListClock();
    const left = await CHECKS[key](asked);
    if (!left) return;
    const kept = new Set(left.map(({ id }) => id));
    const removed = new Set(asked.filter((id) => !kept.has(id) && !hasMovedSince(then, key, id)));
    if (removed.size)
      store.dispatch(replaceOwnLists({ [key]: heldNow().filter(({ id }) => !removed.has(id)) }));
  }
}
