/*
 * Checks how channels are flattened into tour pages, and how section data of one type is merged.
 * The helpers build partial records and cast them, so each test states just the fields that matter
 * to it.
 */
import type { Artwork } from './artwork';
import type { Channel } from './channel';
import { getDataByType, transformChannels } from './story-pages';

const work = (id: number, fields: Partial<Artwork> = {}) => ({ id, ...fields }) as Artwork;
const channel = (id: number, fields: Partial<Channel> = {}) =>
  ({ id, name: `Channel ${id}`, ...fields }) as Channel;

it('walks through channels, their loose works and their sets in the order that their curators gave', () => {
  // Listed out of order on purpose: work 2 has order 0, set 50 has 1 and work 1 has 2, and inside
  // the set work 3 precedes work 4.
  const first = channel(7, {
    artworks: [work(1, { order: 2 }), work(2, { order: 0 })],
    collections: [
      {
        id: 50,
        order: 1,
        artworks: [work(4, { order_in_collection: 1 }), work(3, { order_in_collection: 0 })],
      },
    ] as Channel['collections'],
  });
  // Channel 8 has no works and adds no page, while work 1 gets a page in both channel 7 and
  // channel 9.
  const { arts } = transformChannels([first, channel(8), channel(9, { artworks: [work(1)] })]);

  expect(arts.map(({ id, channelID, collectionID }) => [id, channelID, collectionID])).toEqual([
    [2, 7, undefined],
    [3, 7, 50],
    [4, 7, 50],
    [1, 7, undefined],
    [1, 9, undefined],
  ]);
  expect(arts[0].channel).toEqual({ id: 7, name: 'Channel 7', artworks: [], collections: [] });
  // Emptying the page's channel must not touch the source channel.
  expect(first.artworks).toHaveLength(2);
});

it('gathers the data of one type of section', () => {
  const sections = [
    { type: 'links', data: ['a', 'b'] },
    { type: 'Links', data: ['x'] },
    { type: 'links', data: 'c' },
  ];
  expect(getDataByType(sections, 'links')).toEqual(['a', 'b', 'c']);
  expect(getDataByType(sections, 'none')).toEqual([]);
});
