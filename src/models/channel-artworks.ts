import type { Artwork, ArtworkSet } from './artwork';
import { uniqueById } from './by-id';
import type { Channel, ChannelArtwork } from './channel';

type Entry = Artwork | ArtworkSet;

const isSet = (entry: Entry): entry is ArtworkSet => 'artworks' in entry && Array.isArray(entry.artworks);

const byNumber =
  <Item>(read: (item: Item) => number | undefined) =>
  (a: Item, b: Item) =>
    (read(a) ?? 0) - (read(b) ?? 0);

const taggedCopies = new WeakMap<Artwork, ChannelArtwork>();

/** Returns the same copy each time, so that long lists don't render again. */
function tag(
  artwork: Artwork & Partial<ChannelArtwork>,
  channelID: Channel['id'],
  collectionID = artwork.collectionID,
): ChannelArtwork {
  const isTagged = (record?: Partial<ChannelArtwork>): record is ChannelArtwork =>
    record?.channelID === channelID && record.collectionID === collectionID;
  if (isTagged(artwork)) return artwork;
  const known = taggedCopies.get(artwork);
  if (isTagged(known)) return known;
  const copy = { ...artwork, channelID, ...(collectionID !== undefined && { collectionID }) };
  taggedCopies.set(artwork, copy);
  return copy;
}

function expand(
  channel: Channel,
  entries: Entry[],
  membersOf: (set: ArtworkSet) => Artwork[],
): ChannelArtwork[] {
  const artworks = entries.flatMap((entry) =>
    isSet(entry)
      ? membersOf(entry).map((artwork) => tag(artwork, channel.id, entry.id))
      : tag(entry, channel.id),
  );
  return uniqueById(artworks);
}

const entriesOf = (channel?: Channel | null): Entry[] => [
  ...(channel?.artworks ?? []),
  ...(channel?.collections ?? []),
];

/** The channel's works in playing order; loose works and sets are numbered together. */
export function getChannelAWs(channel?: Channel | null): ChannelArtwork[] {
  if (!channel) return [];
  return expand(channel, entriesOf(channel).sort(byNumber((entry) => entry.order)), ({ artworks }) =>
    [...artworks].sort(byNumber((artwork) => artwork.order_in_collection)),
  );
}

/** The same works in stored order, which is the order of the player's queue. */
export function getUnsortedChannelAWs(channel?: Channel | null): ChannelArtwork[] {
  return channel ? expand(channel, entriesOf(channel), ({ artworks }) => artworks) : [];
}

const idsByChannel = new WeakMap<Channel, readonly Artwork['id'][]>();

/** Only the ids of `getUnsortedChannelAWs`, cached: callers go through thousands of works repeatedly. */
export function getUnsortedChannelAWIds(channel?: Channel | null): readonly Artwork['id'][] {
  const known = channel && idsByChannel.get(channel);
  if (known) return known;
  const ids = new Set<Artwork['id']>();
  for (const entry of entriesOf(channel)) {
    if (isSet(entry)) entry.artworks.forEach(({ id }) => ids.add(id));
    else ids.add(entry.id);
  }
  const list = [...ids];
  if (channel) idsByChannel.set(channel, list);
  return list;
}

/** False for channels from lists, which carry few works or none, and for queued ones that lost some. */
export function holdsAllWorks(channel: Channel): boolean {
  const held = getUnsortedChannelAWIds(channel).length;
  return held > 0 && held >= (channel.total_artworks ?? Infinity);
}

/** For callers that load the works again: a queued channel may hold only some of them. */
export const withoutWorks = (channel: Channel): Channel => ({ ...channel, artworks: [], collections: [] });

export const getChannelVideoAWs = (channel: Channel) =>
  getChannelAWs(channel).filter(({ file_metadata }) => file_metadata?.video_codec);

export const getChannelAwsThumbnails = (channel: Channel) =>
  getChannelAWs(channel).filter(({ thumbnail_path }) => thumbnail_path);

/** The channels that have anything to show on a big card. */
export function getChannelsForFeaturedCarousel(channels: Channel[] = []): Channel[] {
  return channels.filter(
    (channel) =>
      channel.cover?.preview ||
      getChannelAWs(channel).some((artwork) => artwork.thumbnail_path || artwork.file_metadata?.video_codec),
  );
}
