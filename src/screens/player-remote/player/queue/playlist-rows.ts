import type { PlaylistArtwork, PlaylistChannel, PlaylistSet } from '@/models/display';

export interface PlacedWork {
  work: PlaylistArtwork;
  setID: number | null;
}

export type PlaylistRow = { key: string; channel: PlaylistChannel } & (
  | { type: 'header'; isExpanded: boolean }
  | { type: 'strip'; works: PlacedWork[] }
  | { type: 'cards'; works: PlacedWork[]; set?: PlaylistSet }
  | { type: 'set'; set: PlaylistSet }
);

const inGroupsOf = <Item>(size: number, items: Item[]) =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, index) =>
    items.slice(index * size, (index + 1) * size),
  );

const worksOfSet = (set: PlaylistSet): PlacedWork[] =>
  (set.artworks ?? []).map((work) => ({ work, setID: set.original_id }));

/** All works of a channel, with those of a set at the set's position. */
export const getWorks = ({ artworks = [] }: Pick<PlaylistChannel, 'artworks'>): PlacedWork[] =>
  artworks.flatMap((entry) =>
    // Works of a previewed channel carry the id of their set.
    entry.is_artwork ? { work: entry, setID: entry.setID || null } : worksOfSet(entry),
  );

type Block = { set?: PlaylistSet; works: PlacedWork[] };

/** Splits the list into pairs: single works first, then the sets. A set without a partner gets no heading. */
function toBlocks({ artworks = [] }: PlaylistChannel): Block[] {
  const blocks: Block[] = [];
  const addLoose = (works: PlacedWork[]) => {
    const last = blocks.at(-1);
    if (last && !last.set) last.works.push(...works);
    else if (works.length) blocks.push({ works: [...works] });
  };
  for (const pair of inGroupsOf(2, artworks)) {
    const sets = pair.filter((entry) => !entry.is_artwork);
    const loose = pair.filter((entry) => entry.is_artwork);
    if (!loose.length && sets.length === 1) addLoose(worksOfSet(sets[0]));
    else {
      addLoose(getWorks({ artworks: loose }));
      blocks.push(...sets.map((set) => ({ set, works: worksOfSet(set) })));
    }
  }
  return blocks;
}

function toChannelRows(channel: PlaylistChannel, isExpanded: boolean, columns: number): PlaylistRow[] {
  const at = `${channel.fromDiscover ? 'preview' : 'channel'} ${channel.original_id}`;
  const header: PlaylistRow = { type: 'header', key: at, channel, isExpanded };
  const works = getWorks(channel);
  if (!works.length) return [header];
  if (!isExpanded) return [header, { type: 'strip', key: `${at} strip`, channel, works }];
  return [
    header,
    ...toBlocks(channel).flatMap((block, place): PlaylistRow[] => [
      ...(block.set ? [{ type: 'set' as const, key: `${at} set ${place}`, channel, set: block.set }] : []),
      ...inGroupsOf(columns, block.works).map((row, index) => ({
        type: 'cards' as const,
        key: `${at} cards ${place} ${index}`,
        channel,
        works: row,
        set: block.set,
      })),
    ]),
  ];
}

const known = new WeakMap<PlaylistChannel, { isExpanded: boolean; columns: number; rows: PlaylistRow[] }>();

/** Caches the rows of each channel object, so that only changed channels of a long list render again. */
function getChannelRows(channel: PlaylistChannel, isExpanded: boolean, columns: number) {
  const last = known.get(channel);
  if (last?.isExpanded === isExpanded && last.columns === columns) return last.rows;
  const rows = toChannelRows(channel, isExpanded, columns);
  known.set(channel, { isExpanded, columns, rows });
  return rows;
}

/** The player's list as rows of `columns` cards. A channel that is reported twice is shown once. */
export function toPlaylistRows(
  playlist: PlaylistChannel[],
  expandedIds: ReadonlySet<number>,
  columns: number,
): PlaylistRow[] {
  const ids = new Set<number>();
  return playlist.flatMap((channel) => {
    if (ids.has(channel.original_id)) return [];
    ids.add(channel.original_id);
    return getChannelRows(channel, expandedIds.has(channel.id), columns);
  });
}
