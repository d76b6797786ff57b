/*
 * Tests how a channel's works are put in order, which labels its viewers get, and how its name,
 * picture and count are chosen. Fixture channels supply the fields a case doesn't mention, such as
 * the catalogue type seen in the label rows. The label cases compare texts joined by commas, so
 * they fix the order of the chips as well.
 */
import type { Channel } from '@/models/channel';
import { getChannelAWs, getUnsortedChannelAWs } from '@/models/channel-artworks';

import { formatChannel, getChannelImage, getChannelName } from './channel';
import { getLabels } from './channel-labels';
import { createArtwork, createChannel } from './testing/records';

it('plays loose works and sets on one scale, each work once', () => {
  const work = (id: number, order: number) => createArtwork({ id, order });
  const member = (id: number, order_in_collection: number) => createArtwork({ id, order_in_collection });
  const channel = createChannel({
    artworks: [work(4, 3), work(1, 1), work(2, 5)],
    collections: [{ id: 70, name: 'Set', order: 2, artworks: [member(3, 2), member(2, 1)] }],
  });
  const ids = (list: { id: number }[]) => list.map(({ id }) => id);
  // By order: work 1 at 1, the set at 2 with its members 2 and 3, work 4 at 3. Work 2 comes up
  // again at 5 and is dropped, as the first occurrence stays.
  expect(ids(getChannelAWs(channel))).toEqual([1, 2, 3, 4]);
  // Unsorted, loose works come first as listed, then the sets. Here the loose work 2 comes before
  // the one in the set, so only 3 is added.
  expect(ids(getUnsortedChannelAWs(channel))).toEqual([4, 1, 2, 3]);
  // Work 2 carries the set's id, which shows that the set's copy was kept and not the loose one.
  expect(getChannelAWs(channel).map((artwork) => artwork.collectionID)).toEqual([
    undefined,
    70,
    70,
    undefined,
  ]);
});

/**
 * The id has to equal that of the fixture's creator, or the first row would lose "Visible" and
 * "Curator".
 */
const CREATOR = { id: 1 };
const ADMIN = { id: 8, role_id: 1 };
const OTHER = { id: 5 };
const HOLDER = { id: 5, isHolder: true };

it.each<[string, object, Partial<Channel>, string | undefined, string]>([
  ['a creator', CREATOR, { type: 'AC' }, undefined, 'Visible, Playlist, Curator'],
  ['a saved artcast', HOLDER, { type: 'AC' }, undefined, 'Devozor, Saved'],
  ['a list of playlists', OTHER, { type: 'AC' }, 'USER_PLAYLISTS', 'Playlist'],
  ['an added catalogue', HOLDER, { commercial_rule: 'sell_loan' }, undefined, 'Catalog, Added, Sell & Loan'],
  ['hidden, for staff', ADMIN, { visible: false }, undefined, 'Hidden By Creator, Catalog'],
  ['hidden, for others', OTHER, { visible: false }, undefined, 'Catalog, Hidden'],
  [
    'both ways up',
    OTHER,
    { display_guidelines: { portrait_mode: true, landscape_mode: true } },
    undefined,
    'Catalog, Portrait & Landscape',
  ],
])('labels of %s', (_, viewer, fields, context, expected) => {
  // `showHiddenLabel` is on for all rows, yet the staff row has no "Hidden" at its end, since
  // staff are told by the first chip.
  const labels = getLabels(createChannel(fields), { isHolder: false, ...viewer }, true, context);
  expect(labels.map(({ text }) => text).join(', ')).toBe(expected);
});

it('shows the part of a name after its heading, for some', () => {
  const names = ['Weekly: Blue Hours', 'Weekly: Blue: Hours', 'Weekly:  ', 'Blue Hours'];
  // Only the piece between the first and second colon is used, so "Weekly: Blue: Hours" gives
  // "Blue". Where that piece is blank or there is no colon, the full name stays.
  expect(names.map((name) => getChannelName(name, 'forYou'))).toEqual([
    'Blue Hours',
    'Blue',
    'Weekly:  ',
    'Blue Hours',
  ]);
  expect(getChannelName(names[0], 'artists')).toBe(names[0]);
});

it('takes the first work’s picture where there is no cover', () => {
  const artworks = [createArtwork({ thumbnail_path: 'https://h/1.jpg' })];
  expect(getChannelImage(createChannel({ artworks }))).toEqual({ uri: 'https://h/1.jpg' });
  expect(formatChannel(createChannel({ total_artworks: 4, artworks: [] }), null).numberOfArtworks).toBe(4);
  // The cast lets a null total through the types, to check that the count then falls to 0.
  const uncounted = createChannel({ total_artworks: null as never, artworks: [] });
  expect(formatChannel(uncounted, null).numberOfArtworks).toBe(0);
  expect(formatChannel(undefined, null)).toEqual({});
});
