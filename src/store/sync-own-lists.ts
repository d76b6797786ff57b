/** Updates the person's saved works and added channels by the flags of the records that the service sends. */
import type { Artwork } from '@/models/artwork';
import type { Channel, ChannelType } from '@/models/channel';
import { getUnsortedChannelAWs } from '@/models/channel-artworks';

import { getStore } from './live-store';
import { type MyAreaState, replaceOwnLists } from './my-area';

type Absent = null | undefined;

const isChannel = (record: Artwork | Channel): record is Channel =>
  'type' in record && (record.type === 'AC' || record.type === 'CT');

type OwnRecord = { id: number };

/** The person's lists when a request started. */
export type OwnListsThen = Pick<MyAreaState, 'wishlist' | 'subscribedArtcasts' | 'subscribedCatalogs'>;

export const readOwnLists = (): OwnListsThen => getStore().getState().myArea;

/**
 * Adds and removes records by their flags; returns the same list if nothing changes. Skips records that were
 * added or removed since the request started (`heldThen`): that is newer than the reply.
 */
function inLine<Item extends OwnRecord>(
  held: Item[],
  heldThen: Item[],
  seen: (Item | Absent)[],
  isHeld: (record: Item) => boolean | undefined,
): Item[] {
  const byId = new Map(held.map((record) => [record.id, record]));
  const idsThen = held === heldThen ? byId : new Set(heldThen.map(({ id }) => id));
  let hasNews = false;
  for (const record of seen) {
    if (!record || Boolean(isHeld(record)) === byId.has(record.id)) continue;
    if (byId.has(record.id) !== idsThen.has(record.id)) continue;
    hasNews = true;
    if (isHeld(record)) byId.set(record.id, record);
    else byId.delete(record.id);
  }
  return hasNews ? [...byId.values()] : held;
}

/**
 * Updates the saved artworks by these records' flags, so that changes made on another device show here. A
 * list is always one of artworks; a channel stands for its works.
 */
export function syncFavorites(
  content: Artwork | Channel | (Artwork | Absent)[] | Absent,
  then: OwnListsThen = readOwnLists(),
) {
  if (!content) return;
  const artworks = Array.isArray(content)
    ? content
    : isChannel(content)
      ? getUnsortedChannelAWs(content)
      : [content];
  const store = getStore();
  const held = store.getState().myArea.wishlist;
  const wishlist = inLine(held, then.wishlist, artworks, ({ in_wishlist }) => in_wishlist);
  if (wishlist !== held) store.dispatch(replaceOwnLists({ wishlist }));
}

/** The same for the artcasts and the catalogues that the person subscribed to. */
export function syncSubscriptions(
  content: Channel | (Channel | Absent)[] | Absent,
  then: OwnListsThen = readOwnLists(),
) {
  const store = getStore();
  const channels = Array.isArray(content) ? content : [content];
  const { subscribedArtcasts, subscribedCatalogs } = store.getState().myArea;
  const ofType = (held: Channel[], heldThen: Channel[], type: ChannelType) =>
    inLine(
      held,
      heldThen,
      channels.filter((channel) => channel?.type === type),
      ({ is_subscribed }) => is_subscribed,
    );
  const artcasts = ofType(subscribedArtcasts, then.subscribedArtcasts, 'AC');
  const catalogs = ofType(subscribedCatalogs, then.subscribedCatalogs, 'CT');
  if (artcasts === subscribedArtcasts && catalogs === subscribedCatalogs) return;
  store.dispatch(replaceOwnLists({ subscribedArtcasts: artcasts, subscribedCatalogs: catalogs }));
}
