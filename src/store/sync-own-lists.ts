/** Keeps what the person saved and added in line with what the service says of each record that it sends. */
import type { Artwork } from '@/models/artwork';
import type { Channel, ChannelType } from '@/models/channel';
import { getUnsortedChannelAWs } from '@/models/channel-artworks';

import { getStore } from './live-store';
import { type MyAreaState, replaceOwnLists } from './my-area';

type Absent = null | undefined;

const isChannel = (record: Artwork | Channel): record is Channel =>
  'type' in record && (record.type === 'AC' || record.type === 'CT');

type OwnRecord = { id: number };

/** What the person had saved and added at some moment. */
export type OwnListsThen = Pick<MyAreaState, 'wishlist' | 'subscribedArtcasts' | 'subscribedCatalogs'>;

export const readOwnLists = (): OwnListsThen => getStore().getState().myArea;

/**
 * The list after the service said of single records whether they are in it; the same one without news. What changed
 * since the request left, when the list was `heldThen`, is newer than the reply.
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
 * Brings the saved artworks in line with what the service just said of these ones, so that a change made on
 * another device shows here. A list is always one of artworks; a channel stands for its own.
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
