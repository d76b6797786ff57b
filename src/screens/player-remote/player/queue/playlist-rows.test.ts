/*
 * Checks how channels become rows: grouping of works and sets, closed strips, duplicates and the
 * reuse of unchanged rows. Most expectations are short strings made by describeRow, while the last
 * test compares the row objects themselves.
 */
import type { PlaylistArtwork, PlaylistChannel, PlaylistSet } from '@/models/display';

import { toPlaylistRows, type PlaylistRow } from './playlist-rows';

const work = (id: number) => ({ is_artwork: true, id, original_id: id }) as PlaylistArtwork;
const set = (id: number, ...works: number[]): PlaylistSet => ({
  is_artwork: false,
  original_id: id,
  artworks: works.map(work),
});
/**
 * Both ids are the same here, so one number serves for opening a channel and for finding
 * duplicates.
 */
const channel = (id: number, ...artworks: PlaylistChannel['artworks']) =>
  ({ id, original_id: id, name: `${id}`, artworks }) as PlaylistChannel;

/** "1 2" for cards, "[5]" for the heading of a set, works of a set as "set/work". */
const describeRow = (row: PlaylistRow) => {
  if (row.type === 'header') return `# ${row.channel.id}`;
  if (row.type === 'set') return `[${row.set.original_id}]`;
  const works = row.works.map(({ work: { id }, setID }) => (setID ? `${setID}/${id}` : id)).join(' ');
  return row.type === 'strip' ? `~ ${works}` : works;
};
const rows = (playlist: PlaylistChannel[], expanded: number[] = [], columns = 2) =>
  toPlaylistRows(playlist, new Set(expanded), columns).map(describeRow);

// In the second case, work 1 and set 5 form a pair, so the work comes first and the set gets a
// heading. Set 6 is left without a partner and gets none.
test.each([
  ['works in rows', [work(1), work(2), work(3)], ['1 2', '3']],
  [
    'sets after the works of their pair',
    [work(1), set(5, 11, 12, 13), set(6, 14)],
    ['1', '[5]', '5/11 5/12', '5/13', '6/14'],
  ],
  ['a channel of one set', [set(5, 11, 12)], ['5/11 5/12']],
  ['two sets', [set(5, 11), set(6, 12)], ['[5]', '5/11', '[6]', '6/12']],
  ['no works', [], []],
])('an opened channel: %s', (_, artworks, expected) => {
  expect(rows([channel(1, ...artworks)], [1])).toEqual(['# 1', ...expected]);
});

test('a closed channel is one strip; one that is reported twice shows once', () => {
  const first = channel(1, work(1), set(5, 11), work(2));
  expect(rows([first, channel(1, work(9)), channel(2, work(3))], [2], 3)).toEqual([
    '# 1',
    '~ 1 5/11 2',
    '# 2',
    '3',
  ]);
  // A channel without an artworks field yields just its header, with no empty strip.
  expect(rows([{ id: 3, original_id: 3, name: '' } as PlaylistChannel])).toEqual(['# 3']);
});

test('what did not change keeps its rows', () => {
  const [first, second] = [channel(1, work(1)), channel(2, work(2))];
  const before = toPlaylistRows([first, second], new Set(), 2);
  // The first channel is the same object in the same state, so its header and strip come from the
  // cache. The second is a copy and opened, so its header and cards are new.
  const after = toPlaylistRows([first, { ...second }], new Set([2]), 2);
  expect(after.map((row) => before.includes(row))).toEqual([true, true, false, false]);
});
