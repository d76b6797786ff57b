import { uniqueById } from '@/models/by-id';
import { BASED_ON, type Queue, type QueueChannel, type QueuedArtwork, type QueueEntry } from '@/models/queue';

import { type ArtworkRow, isArtworkRow, type QueueRow } from './queue-rows';

interface Options {
  /** On a TV a channel keeps its name when other works are moved into it. */
  isTV?: boolean;
}

const homeOf = (channel: QueueChannel | null) => channel?.id ?? 'custom';

/** Keeps `originalChannelID` until the artwork is moved back there. */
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
 * The queue after a row was dragged, and the artwork's new entry: it joins the channel that it was dropped in.
 * Undefined when nothing changes.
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
  // The row above, at least a heading, tells which channel it was dropped in.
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
