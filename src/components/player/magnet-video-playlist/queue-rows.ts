import { getUnsortedChannelAWs } from '@/models/channel-artworks';
import { keyOfEntry } from '@/models/playing-item';
import type { Queue, QueueChannel, QueuedArtwork, QueueEntry } from '@/models/queue';

interface Row {
  key: string;
  /** Null for works that were added without a channel. */
  channel: QueueChannel | null;
}

export interface SectionRow extends Row {
  kind: 'section';
  artworks: QueuedArtwork[];
}

export interface ArtworkRow extends Row {
  kind: 'artwork';
  artwork: QueuedArtwork;
}

export type QueueRow = SectionRow | ArtworkRow;

export const SECTION_MARGIN_TOP = 18;
export const SECTION_HEADER_HEIGHT = 68;
export const ARTWORK_ITEM_HEIGHT = 65;
export const ITEM_SEPARATOR_HEIGHT = 18;

const HEIGHTS = {
  section: SECTION_MARGIN_TOP + SECTION_HEADER_HEIGHT,
  artwork: ARTWORK_ITEM_HEIGHT + ITEM_SEPARATOR_HEIGHT,
} satisfies Record<QueueRow['kind'], number>;

export const isArtworkRow = (row: QueueRow): row is ArtworkRow => row.kind === 'artwork';

export const entryOf = ({ artwork, channel }: ArtworkRow): QueueEntry => ({
  id: artwork.id,
  channelID: channel?.id ?? null,
});

function sectionRows(channel: QueueChannel | null, artworks: QueuedArtwork[]): QueueRow[] {
  const key = `section ${channel?.id ?? 'custom'}`;
  return [
    { kind: 'section', key, channel, artworks },
    ...artworks.map((artwork): QueueRow => ({
      kind: 'artwork',
      key: keyOfEntry({ id: artwork.id, channelID: channel?.id }),
      channel,
      artwork,
    })),
  ];
}

/** Flattens the queue: a heading, then its works, for those without a channel and for each channel. */
export const toQueueRows = ({ artworks, channels }: Queue): QueueRow[] => [
  ...(artworks.length ? sectionRows(null, artworks) : []),
  ...channels.flatMap((channel) => sectionRows(channel, getUnsortedChannelAWs(channel))),
];

/** Offsets for `getItemLayout`, so that a list of thousands can scroll to a row without rendering those before it. */
export function layOutRows(rows: QueueRow[], headerHeight: number) {
  let end = headerHeight;
  return rows.map(({ kind }, index) => {
    const length = HEIGHTS[kind];
    end += length;
    return { index, length, offset: end - length };
  });
}

/** Compares the channel, too: the same work may be in several. */
export const isPlaying = ({ artwork, channel }: ArtworkRow, current: QueueEntry | null) =>
  artwork.id === current?.id && (channel?.id ?? null) === (current.channelID ?? null);
