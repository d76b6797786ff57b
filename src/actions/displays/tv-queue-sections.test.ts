/*
 * Checks how the store's queue is turned into the service's sections, and how repeatEdit applies
 * an edit to a queue that has changed on the TV meanwhile. Expected and given queues come from the
 * same helper, which writes sections as bare ids.
 */
import type { QueueSection } from '@/models/display';
import type { Queue } from '@/models/queue';

import { converLocalQueueForServer, repeatEdit } from './tv-queue-sections';

const works = (...ids: number[]) => ids.map((id) => ({ artworkID: id }));
/**
 * For example, queue([1], { 10: [3, 4] }) gives the custom section with work 1, then channel 10
 * with 3 and 4. Number-like keys are listed in ascending order, however they are written.
 */
const queue = (custom: number[], channels: Record<number, number[]> = {}): QueueSection[] => [
  { section: 'custom-queue', artworks: works(...custom) },
  ...Object.entries(channels).map(([id, ids]): QueueSection => ({
    section: 'channel',
    channelID: Number(id),
    artworks: works(...ids),
  })),
];

test('is written with where each work came from, and without what has no id', () => {
  const local = {
    artworks: [{ id: 1 }, {}, { id: 2, originalChannelID: 10, channelID: 10 }],
    channels: [
      {
        id: 10,
        collections: [{ artworks: [{ id: 9 }] }],
        artworks: [
          { id: 3, channelID: 10 },
          { id: 4, originalChannelID: 'custom' },
        ],
      },
      { artworks: [{ id: 5 }] },
    ],
  } as unknown as Queue;
  // The round trip through JSON drops undefined fields, such as the missing origin of work 1. Work
  // 3 takes its origin from channelID.
  expect(JSON.parse(JSON.stringify(converLocalQueueForServer(local)))).toEqual([
    { section: 'custom-queue', artworks: [{ artworkID: 1 }, { artworkID: 2, originalChannelID: 10 }] },
    {
      section: 'channel',
      channelID: 10,
      artworks: [
        { artworkID: 3, originalChannelID: 10 },
        { artworkID: 4, originalChannelID: 'custom' },
      ],
    },
  ]);
  // The custom section is there even when it's empty.
  expect(converLocalQueueForServer({ artworks: [], channels: [] })).toEqual(queue([]));
});

const before = queue([1, 2], { 10: [3, 4], 20: [5] });

// In the second row, 7 follows 1 on the TV and so lands behind it after the move; 8 has no
// neighbour before it and stays first.
test.each<[string, held: QueueSection[], after: QueueSection[], result: QueueSection[]]>([
  ['an edit of what the TV still holds', before, queue([2, 1], { 10: [4] }), queue([2, 1], { 10: [4] })],
  [
    'works and channels that came in meanwhile stay, each behind its neighbour',
    queue([1, 7, 2], { 10: [8, 3, 4], 15: [9], 20: [5] }),
    queue([2, 1], { 10: [4], 20: [5] }),
    queue([2, 1, 7], { 10: [8, 4], 15: [9], 20: [5] }),
  ],
  [
    'a removed channel keeps only what came in meanwhile',
    queue([1, 2], { 10: [3, 4, 6], 20: [5] }),
    queue([1, 2], { 20: [5] }),
    queue([1, 2], { 10: [6], 20: [5] }),
  ],
  [
    'what has left the TV does not return, a moved work moves',
    queue([1], { 10: [3, 4] }),
    queue([1, 2, 3], { 10: [4], 20: [5] }),
    queue([1, 3], { 10: [4] }),
  ],
])('%s', (_, held, after, result) => {
  expect(repeatEdit(held, before, after)).toEqual(result);
});
