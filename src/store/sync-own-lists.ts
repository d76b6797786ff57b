/** Updates the person's saved works and added channels by the flags of the records that the service sends. */
import type { Artwork } from '@/models/artwork';
import type { Channel, ChannelType } from '@/models/channel';
import { getUnsortedChannelAWs } from '@/models/channel-artworks';

import { getStore } from './live-store';
import { replaceOwnLists } from './my-area';
import { type DecidingLists, hasMovedSince, readListClock } from './own-list-changes';

type Absent = null | undefined;

const isChannel = (record: Artwork | Channel): record is Channel =>
  'type' in record && (record.type === 'AC' || record.type === 'CT');

type OwnRecord = { id: number };

/**
 * Adds and removes records by their flags; returns the same list if nothing changes. Skips records that were
 * added or removed since the request started (`then`): that is newer than the reply.
 */
function inLine<Item extends OwnRecord>(
  key: keyof DecidingLists,
  held: Item[],
  then: number,
  seen: (Item | Absent)[],
  isHeld: (record: Item) => boolean | undefined,
): Item[] {
  const byId = new Map(held.map((record) => [record.id, record]));
  let hasNews = false;
  for (const record of seen) {
    if (!record || Boolean(isHeld(record)) === byId.has(record.id)) continue;
    if (hasMovedSince(then, key, record.id)) continue;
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
  then = readListClock(),
) {
  if (!content) return;
  const artworks = Array.isArray(content)
    ? content
    : isChannel(content)
      ? getUnsortedChannelAWs(content)
      : [content];
  const store = getStore();
  const held = store.getState().myArea.wishlist;
  const wishlist = inLine('wishlist', held, then, artworks, ({ in_wishlist }) => in_wishlist);
  if (wishlist !== held) store.dispatch(replaceOwnLists({ wishlist }));
}

/** The same for the artcasts and the catalogues that the person subscribed to. */
export function syncSubscriptions(content: Channel | (Channel | Absent)[] | Absent, then = readListClock()) {
  const store = getStore();
  const channels = Array.isArray(content) ? content : [content];
  const { subscribedArtcasts, subscribedCatalogs } = store.getState().myArea;
  const ofType = (key: 'subscribedArtcasts' | 'subscribedCatalogs', held: Channel[], type: ChannelType) =>
    inLine(
      key,
      held,
      then,
      channels.filter((channel) => channel?.type === type),
      ({ is_subscribed }) => is_subscribed,
    );
  const artcasts = ofType('subscribedArtcasts', subscribedArtcasts, 'AC');
  const catalogs = ofType('subscribedCatalogs', subscribedCatalogs, 'CT');
  if (artcasts === subscribedArtcasts && catalogs === subscribedCatalogs) return;
  store.dispatch(replaceOwnLists({ subscribedArtcasts: artcasts, subscribedCatalogs: catalogs }));
}

/**
 * Reads one of these lists and corrects the reply by what people added and removed while it was on its way. Call it
 * when the request starts. Additions only go into a whole list (`limit` 0), as they may belong to another page.
 */
export async function withChangesSince<Key extends keyof DecidingLists>(
  key: Key,
  limit: number,
  request: Promise<DecidingLists[Key] | undefined>,
): Promise<DecidingLists[Key] | undefined> {
  const then = readListClock();
  const sent: OwnRecord[] | undefined = await request;
  if (!sent || then === readListClock()) return sent as DecidingLists[Key] | undefined;
  const held: OwnRecord[] = getStore().getState().myArea[key];
  const [idsHeld, idsSent] = [held, sent].map((list) => new Set(list.map(({ id }) => id)));
  const hasMoved = ({ id }: OwnRecord) => hasMovedSince(then, key, id);
  const added = limit ? [] : held.filter((record) => !idsSent.has(record.id) && hasMoved(record));
  const left = sent.filter((record) => idsHeld.has(record.id) || !hasMoved(record));
  return [...added, ...left] as DecidingLists[Key];
}
