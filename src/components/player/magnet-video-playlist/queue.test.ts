import type { Artwork } from '@/models/artwork';
import type { Queue, QueueChannel } from '@/models/queue';

import { layOutRows, toQueueRows } from './queue-rows';
import { reorderQueue } from './reorder-queue';

const works = (...ids: number[]) => ids.map((id) => ({ id }) as Artwork);
const channel = (id: number, ...ids: number[]) =>
  ({ id, name: `Channel ${id}`, artworks: works(...ids) }) as QueueChannel;

// Rows: 0 heading, 1 and 2 without a channel, 3 heading, 4 to 6 in A, 7 heading, 8 and 9 in B.
const queue: Queue = { artworks: works(1, 2), channels: [channel(10, 3, 4, 5), channel(20, 6, 3)] };

const idsOf = ({ artworks, channels }: Queue) => [
  artworks.map(({ id }) => id),
  ...channels.map((part) => part.artworks!.map(({ id }) => id)),
];
const drag = (from: number, to: number, start = queue, isTV = false) =>
  reorderQueue(toQueueRows(start), from, to, { isTV })?.queue as Queue;

test('every row has a place of its own, headings and the list’s header counted', () => {
  const rows = toQueueRows(queue);
  expect(new Set(rows.map(({ key }) => key)).size).toBe(10);
  expect(
    layOutRows(rows, 50)
      .map(({ offset }) => offset)
      .slice(0, 5),
  ).toEqual([50, 136, 219, 302, 388]);
  expect(toQueueRows({ artworks: [], channels: queue.channels })[0]).toMatchObject({
    channel: { id: 10 },
    artworks: { length: 3 },
  });
});

test.each([
  [
    'down within a channel',
    4,
    6,
    [
      [1, 2],
      [4, 5, 3],
      [6, 3],
    ],
  ],
  [
    'up within the loose artworks',
    2,
    1,
    [
      [2, 1],
      [3, 4, 5],
      [6, 3],
    ],
  ],
  [
    'to the top of the next channel',
    5,
    7,
    [
      [1, 2],
      [3, 5],
      [4, 6, 3],
    ],
  ],
  ['just above the next heading', 2, 6, [[1], [3, 4, 5, 2], [6, 3]]],
  [
    'above a copy of itself',
    4,
    7,
    [
      [1, 2],
      [4, 5],
      [3, 6],
    ],
  ],
  ['below a copy of itself', 9, 5, [[1, 2], [3, 4, 5], [6]]],
])('a row moves %s', (_, from, to, expected) => {
  expect(idsOf(drag(from, to))).toEqual(expected);
});

test('nothing changes above the first heading or on its own place, nor for a heading', () => {
  expect([drag(2, 0), drag(2, 2), drag(3, 5)]).toEqual([undefined, undefined, undefined]);
});

test('an emptied part leaves the queue', () => {
  const start = { artworks: works(1), channels: [channel(10, 2), channel(20, 3)] };
  expect(idsOf(drag(3, 5, start))).toEqual([[1], [3, 2]]);
  expect(idsOf(drag(1, 2, start))).toEqual([[], [1, 2], [3]]);
});

test('a moved work remembers where it came from until it is back; the channel says that it changed', () => {
  const inB = drag(5, 7);
  const [a, b] = inB.channels;
  expect(a).not.toHaveProperty('basedOn');
  expect(b).toMatchObject({ name: 'Based on Channel 20', basedOn: true });
  expect(b.artworks![0]).toMatchObject({ id: 4, channelID: 20, originalChannelID: 10 });

  const back = drag(7, 5, inB);
  expect(back.channels[0]).toMatchObject({ name: 'Based on Channel 10', basedOn: true });
  expect(back.channels[1].name).toBe('Based on Channel 20');
  expect(back.channels[0].artworks![1]).toEqual({ id: 4, channelID: 10 });

  const fromLoose = drag(2, 4);
  expect(fromLoose.channels[0].artworks![1]).toMatchObject({ id: 2, originalChannelID: 'custom' });
  expect(drag(4, 1, fromLoose).artworks[0]).toEqual({ id: 2 });
  expect(drag(5, 7, queue, true).channels[1]).toMatchObject({ name: 'Channel 20', basedOn: true });
});
