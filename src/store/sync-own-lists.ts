/** Updates the person's saved works and added channels by the flags of the records that the service sends. */
import type { Artwork } from '@/models/artwork';
import type { Channel, ChannelType } from '@/models/channel';
import { getUnsortedChannelAWs } from '@/models/channel-artworks';

import { getStore } from './live-store';
import { type MyAreaState, type OwnLists, replaceOwnLists } from './my-area';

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

/** The lists that decide what shows as saved, added or followed. */
type DecidingLists = OwnLists & Pick<MyAreaState, 'subscribedThemes'>;

/**
 * Reads one of these lists and corrects the reply by what people added and removed while it was on its way. Call it
 * when the request starts. Additions only go into a whole list (`limit` 0), as they may belong to another page.
 */
export async function withChangesSince<Key extends keyof DecidingLists>(
  key: Key,
  limit: number,
  request: Promise<DecidingLists[Key] | undefined>,
): Promise<DecidingLists[Key] | undefined> {
  const readHeld = (): OwnRecord[] => getStore().getState().myArea[key];
  const heldThen = readHeld();
  const sent: OwnRecord[] | undefined = await request;
  const held = readHeld();
  if (!sent || held === heldThen) return sent as DecidingLists[Key] | undefined;
  const [idsThen, idsNow, idsSent] = [heldThen, held, sent].map((list) => new Set(list.map(({ id }) => id)));
  const added = limit ? [] : held.filter(({ id }) => !idsThen.has(id) && !idsSent.has(id));
  const left = sent.filter(({ id }) => !idsThen.has(id) || idsNow.has(id));
  return [...added, ...left] as DecidingLists[Key];
}
