/*
 * Checks the search in the user's own content without rendering anything: finding entries by text,
 * applying a chip to them, and describing the search in words. The same three works serve the text
 * and the artwork chip tests, and several expectations rest on their spacing and uploaders. Lists
 * are compared by their ids in order, so a wrong order fails as well as a wrong selection.
 */
import type { FilterChip } from '@/models/my-area-filters';
import { getSearchArtworkFilters, SEARCH_CHANNEL_FILTERS } from '@/models/my-area-search-filters';
import { createArtwork } from '@/view-models/testing/records';

import { applyChip } from './apply-chip';
import { describeSearch } from './describe-search';
import { countEntries, createSearch, type SearchEntry } from './search-index';

const ids = (entries: SearchEntry[]) => entries.map(({ id }) => id);
const uploader = (user_id: number) => ({ user_id, display_name: `Person ${user_id}` });

/**
 * The double space in `Open  Sea` and the artist written ` JaneDoe` exercise the whitespace rules.
 * Only work 31 was uploaded by user 1, who is the current user in the chip test.
 */
const WORKS = [
  createArtwork({
    id: 31,
    title: 'Open  Sea',
    artist: { user_id: 7, display_name: 'Jane Doe' },
    uploader: uploader(1),
    creation_date: '04/2019',
  }),
  createArtwork({
    id: 32,
    title: 'Dune',
    artist: { user_id: 8, display_name: 'Ann Lee' },
    uploader: uploader(2),
    creation_date: '01/2021',
    is_loaned: true,
  }),
  createArtwork({
    id: 33,
    title: 'Tide',
    artist: { user_id: 7, display_name: ' JaneDoe' },
    uploader: uploader(2),
    creation_date: '01/2021',
    is_added: true,
  }),
];
/**
 * Only the platform of the second member contains `web`, so finding the group by it shows that the
 * members are searched too.
 */
const GROUP = {
  id: '5',
  name: 'Lobby',
  devices: [
    { id: 901, name: 'Left', platform: 'tizen' as const },
    { id: 902, name: 'Right', platform: 'webOS' as const },
  ],
};
const DISPLAY = { id: 903, name: 'Kitchen', platform: 'tvOS' as const };

// `nedo` spans the space in Jane Doe and `pensea` the two in the title, so both match only if
// spaces are ignored. A lone space acts like an empty query and finds everything, but a lone
// apostrophe finds nothing.
test.each([
  ['', [31, 32, 33]],
  ['JANE doe', [31, 33]],
  ['Jané', [31, 33]],
  ['nedo', [31, 33]],
  ['pensea', [31]],
  ['2019', [31]],
  ['32', [32]],
  // Not across two texts: the title's end and the artist's beginning.
  ['dunea', []],
  [' ', [31, 32, 33]],
  ['’', []],
])('%j finds works whatever the case, the accents and the spaces', (query, found) => {
  expect(ids(createSearch(WORKS)(query))).toEqual(found);
});

test('a group of displays is found by any of its members, and counts for all', () => {
  const search = createSearch<SearchEntry>([GROUP, DISPLAY, { id: '6', name: 'Empty', devices: [] }]);
  expect(ids(search('web'))).toEqual(['5']);
  expect(countEntries(search('web'))).toBe(2);
  // The group counts for its 2 displays, the single display for 1 and the empty group for 0.
  expect(countEntries(search(''))).toBe(3);
});

test('each chip shows its part of what was found', () => {
  const sets = [{ id: 4, name: 'Blue', artworks: [WORKS[2], WORKS[0]] }];
  // Flattens the groups of chips into one list, in which `shownBy` finds a chip by its label.
  const chips = getSearchArtworkFilters(WORKS, sets, 'MY_AREA_VAULT').flatMap(({ data = [] }) => data);
  const shownBy = (label: string, found = WORKS) =>
    ids(applyChip(found, { chip: chips.find((chip) => chip.label === label)!, sets, userId: 1 }));
  // User 1 uploaded 31; 33 has another uploader but passes because of `is_added`.
  expect(shownBy('Uploaded by Me')).toEqual([31, 33]);
  expect(shownBy('Purchased')).toEqual([]);
  expect(shownBy('Transferred to Me')).toEqual([32]);
  expect(shownBy('Jane Doe (1)')).toEqual([31, 33]);
  // The set names 33 before 31, and its order wins over that of the works. In the next check 33
  // wasn't found and drops out.
  expect(shownBy('Blue')).toEqual([33, 31]);
  expect(shownBy('Blue', WORKS.slice(0, 2))).toEqual([31]);
});

// Echo comes before élan because the collator weighs letters before accents and case, and c
// precedes l. Channel 2 has no date, so it ends both lists sorted by date.
test('channels are sorted by name and by date; what has no date comes last', () => {
  const channels = [
    { id: 1, name: 'élan', created: '2024-05-01 10:00:00' },
    { id: 2, name: 'Zoo' },
    { id: 3, name: 'Echo', created: '2025-01-01 10:00:00' },
  ];
  const chips = SEARCH_CHANNEL_FILTERS.flatMap(({ data = [] }) => data);
  expect(chips.map((chip) => [chip.label, ids(applyChip(channels, { chip, sets: [] }))])).toEqual([
    ['A - Z', [3, 1, 2]],
    ['Z - A', [2, 1, 3]],
    ['Oldest First', [1, 3, 2]],
    ['Newest First', [3, 1, 2]],
  ]);
});

// A chip for an artist or a set replaces the noun with its own scope, while other chips keep it.
// The number in `Jane Doe (3)` is left out of the text.
test.each<[string, FilterChip | null, string]>([
  ['', null, 'My Portfolio'],
  ['sea', null, 'Searching "sea" in Artworks'],
  ['', { key: 'a', label: 'Jane Doe (3)', type: 'artist' }, 'Searching in Artists / Jane Doe'],
  ['sea', { key: 4, label: 'Blue', type: 'set' }, 'Searching "sea" in Sets / Blue'],
  ['', { key: 'purchased', label: 'Purchased' }, 'Searching in Artworks / Purchased'],
])('%j is described', (query, chip, text) => {
  expect(describeSearch({ title: 'My Portfolio', noun: 'Artworks' }, query, chip)).toBe(text);
});
