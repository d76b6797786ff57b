import type { Artwork } from './artwork';
import type { Channel } from './channel';
import { getUnsortedChannelAWIds, getUnsortedChannelAWs } from './channel-artworks';

/** Prefix of the name of a channel that works of others were moved into. */
export const BASED_ON = 'Based on ';

export interface QueueChannel extends Channel {
  /** Added in order to cast it: no toast if it is in the queue already. */
  forCast?: boolean;
  /** Works were moved into it, so it's no longer the channel that the service knows. */
  basedOn?: boolean;
}

export type QueuedArtwork = Artwork & {
  channelID?: number;
  /** Where it was moved here from: a channel, or "custom" for the loose artworks. */
  originalChannelID?: number | 'custom';
  /** The TV has downloaded it. */
  downloaded?: boolean;
};

/** Plays from first to last: the loose artworks, then one channel after the other. */
export interface Queue {
  channels: QueueChannel[];
  artworks: Artwork[];
}

/** One place in the queue. */
export interface QueueEntry {
  id: Artwork['id'];
  /** Absent for a loose artwork. */
  channelID?: Channel['id'] | null;
}

export function removeEntries({ artworks, channels }: Queue, entries: QueueEntry[]): Queue {
  const removed = new Map<Channel['id'] | null, Set<Artwork['id']>>();
  for (const { id, channelID = null } of entries)
    removed.set(channelID, (removed.get(channelID) ?? new Set()).add(id));
  const without = <A extends Artwork>(list: A[], ids?: Set<Artwork['id']>) =>
    ids ? list.filter(({ id }) => !ids.has(id)) : list;

  const looseIds = removed.get(null);
  removed.delete(null);
  return {
    artworks: without(artworks, looseIds),
    channels: removed.size
      ? flattenChannels(channels, (id, list) => without(list, removed.get(id)))
      : channels,
  };
}

/** Filters the works of each channel. Sets are dissolved into their works in all channels, also in unaffected ones. */
const flattenChannels = (
  channels: QueueChannel[],
  filter: (id: Channel['id'], artworks: Artwork[]) => Artwork[],
) =>
  channels
    .map((channel) => ({
      ...channel,
      artworks: filter(channel.id, getUnsortedChannelAWs(channel)),
      collections: [],
    }))
    .filter(({ artworks }) => artworks.length);

/** What plays, as `currentArtwork` and `currentChannel` of the player's state. */
interface Playing {
  currentArtwork: Artwork['id'] | null;
  /** Null while a loose artwork plays. */
  currentChannel: Channel['id'] | null;
}

const placesIn = ({ artworks, channels }: Queue): Playing[] => [
  ...artworks.map(({ id }) => ({ currentArtwork: id, currentChannel: null })),
  ...channels.flatMap((channel) =>
    getUnsortedChannelAWIds(channel).map((id) => ({ currentArtwork: id, currentChannel: channel.id })),
  ),
];

/**
 * The playing work after a change of the queue, which can happen at any time: its old place, else another
 * place of the same work, else the first work; null in an empty queue.
 */
export function findPlaying({ currentArtwork, currentChannel = null }: Playing, queue: Queue): Playing {
  const none = { currentArtwork: null, currentChannel: null };
  if (currentArtwork === null) return none;
  const places = placesIn(queue);
  const same = places.filter((place) => place.currentArtwork === currentArtwork);
  return same.find((place) => place.currentChannel === currentChannel) ?? same[0] ?? places[0] ?? none;
}
