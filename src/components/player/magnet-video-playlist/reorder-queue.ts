import { uniqueById } from '@/models/by-id';
import {
  BASED_ON,
  type Queue,
  type QueueChannel,
  type QueuedArtwork,
  type QueueEntry,
} from '@/store/video-player';

import { type ArtworkRow, isArtworkRow, type QueueRow } from './queue-rows';

interface Options {
  /** A channel on a TV keeps its name when works of others come in. */
  isTV?: boolean;
}

const homeOf = (channel: QueueChannel | null) => channel?.id ?? 'custom';

/** Remembers where the artwork comes from, until it goes back there. */
function moveTo(channel: QueueChannel | null, { artwork, channel: source }: ArtworkRow): QueuedArtwork {
  const { originalChannelID = homeOf(source), channelID, ...rest } = artwork;
  return {
    ...rest,
    ...(channel && { channelID: channel.id }),
    ...(originalChannelID !== homeOf(channel) && { originalChannelID }),
  };
}

const receive = (channel: QueueChannel, isTV: boolean): QueueChannel =>
  channel.basedOn
    ? channel
    : { ...channel, basedOn: true, name: isTV ? channel.name : BASED_ON + channel.name };

/**
 * The queue after a row was dragged from one place of the list to another, and where its artwork is now: it belongs
 * to the part of the queue that it lands in. Undefined when nothing changes.
 */
export function reorderQueue(
  rows: QueueRow[],
  from: number,
  to: number,
  { isTV = false }: Options = {},
): { queue: Queue; moved: QueueEntry } | undefined {
  const moved = rows[from];
  if (to === from || to <= 0 || !isArtworkRow(moved)) return undefined;

  const others = rows.filter((row) => row !== moved);
  // Above it stands a row of the part that it has landed in, the heading if no other.
  const target = others[to - 1].channel;
  const isCrossing = target?.id !== moved.channel?.id;
  const landed = isCrossing ? moveTo(target, moved) : moved.artwork;

  const parts = new Map<QueueChannel | null, QueuedArtwork[]>();
  const order: QueueRow[] = [
    ...others.slice(0, to),
    { ...moved, artwork: landed, channel: target },
    ...others.slice(to),
  ];
  for (const row of order) {
    const artworks = parts.get(row.channel) ?? [];
    if (isArtworkRow(row)) artworks.push(row.artwork);
    parts.set(row.channel, artworks);
  }

  const queue: Queue = { channels: [], artworks: [] };
  for (const [channel, list] of parts) {
    const artworks = uniqueById(list);
    if (!channel) queue.artworks = artworks;
    else if (artworks.length) {
      const kept = isCrossing && channel === target ? receive(channel, isTV) : channel;
      queue.channels.push({ ...kept, artworks, collections: [] });
    }
  }
  return { queue, moved: { id: moved.artwork.id, channelID: target?.id } };
}
