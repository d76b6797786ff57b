/*
 * Checks which chips `getArtworkLabels` gives to different viewers of a work, and in which order.
 * Each row of the table overrides a few fields of a fixture work and compares the texts alone, so
 * icons and styles are not covered. The last test compares the full list with the short one.
 */
import type { Artwork } from '@/models/artwork';

import { getArtworkLabels } from './artwork-labels';
import { createArtwork } from './testing/records';

const ADMIN = { id: 8, role_id: 1 };
const UPLOADER = { id: 1 };
const OTHER = { id: 5 };
const VISITOR = {};

/**
 * `isHolder: false` stands before the spread, so a viewer that sets it wins. A chip with two texts
 * is joined by a space: "Nft" and "Owner" read "Nft Owner".
 */
const textsOf = (viewer: object, fields: Partial<Artwork>, showHiddenLabel = false, short = false) =>
  getArtworkLabels(createArtwork(fields), { isHolder: false, ...viewer }, showHiddenLabel, short).map(
    ({ text, additionalText }) => [text, additionalText].filter(Boolean).join(' '),
  );

it.each<[string, object, Partial<Artwork>, string[]]>([
  ['staff sees how a work stands, but no upload state', ADMIN, { featured: true }, ['Visible', 'Featured']],
  ['an uploader sees the upload state', UPLOADER, {}, ['Visible', 'Uploaded']],
  [
    'an uploader who owns a hidden work',
    UPLOADER,
    { visible: false },
    ['Hidden By Creator', 'Hidden', 'Uploaded'],
  ],
  ['others see a hidden work marked on demand', OTHER, { visible: false }, ['Hidden By Creator']],
  [
    'a token has a chip for each tie to it',
    VISITOR,
    { entity_type: 'nft', nft_data: { is_following: true, is_creator: true, is_owner: true } },
    ['Nft Following', 'Nft Creator', 'Nft Owner'],
  ],
  ['a token without any', VISITOR, { entity_type: 'nft', nft_data: {} }, ['Nft']],
  [
    'turned for portrait',
    VISITOR,
    { display_guidelines: { portrait_mode: true, portrait_submode: 3 } },
    ['Portrait (90° CW)'],
  ],
  ['a submode without the mode', VISITOR, { display_guidelines: { portrait_submode: 3 } }, []],
  [
    'lent and rented is one chip',
    OTHER,
    { is_loaned: true, is_rented: true, is_added: true },
    ['Added', 'Loaned'],
  ],
  ['sold out at nothing of nothing', VISITOR, { total_copies: 0, purchased_copies: 0 }, ['Sold out']],
  ['a number is no text', VISITOR, { total_copies: 10, purchased_copies: '10' }, []],
  ['free', VISITOR, { sale_type: 'FCC' }, ['Free']],
])('%s', (_, viewer, fields, expected) => {
  // The whole table runs with `showHiddenLabel` on, without which OTHER would get no chip for the
  // hidden work.
  expect(textsOf(viewer, fields, true)).toEqual(expected);
});

it('keeps the short list to what the work is', () => {
  // The upload state and the saved mark are added after the early return for `short`, so this
  // holder drops from three chips to one.
  const holder = { ...UPLOADER, isHolder: true };
  expect(textsOf(holder, {})).toEqual(['Visible', 'Uploaded', 'saved']);
  expect(textsOf(holder, {}, true, true)).toEqual(['Visible']);
});
