/*
 * Checks when edits to the form can be saved and what the form turns into when it is sent. The
 * table of cases goes through `edit`, which lays changes over the form of a stored work and
 * returns the values with the verdict and the sale faults. The other tests cover what a record
 * keeps or omits, the orientation toggles and the link check.
 */
import { toggleLandscape } from '@/models/guidelines';
import { createArtwork } from '@/view-models/testing/records';

import {
  type ArtworkForm,
  findSaleFaults,
  judgeForm,
  toArtworkForm,
  toggleArtworkPortrait,
  toArtworkRecord,
} from './artwork-form';
import { isLink } from './url-input';

const artwork = createArtwork({
  sale_type: 'SRB',
  price: 12.5,
  total_copies: 10,
  currency: 'USD',
  creation_date: '05/2019',
  preview_wm: 1,
});

/** The form after these edits; those in `invalid` broke the rule of their own field. */
function edit(changes: Partial<ArtworkForm>, invalid: (keyof ArtworkForm)[] = [], stored = artwork) {
  const values = { ...toArtworkForm(stored), ...changes };
  // Each key in `changes` counts as changed, even if its value equals the stored one.
  const changed = Object.keys(changes) as (keyof ArtworkForm)[];
  return { values, ...judgeForm({ values, changed, invalid }), faults: findSaleFaults(values, changed) };
}

// The `edit` calls in this table run while the tests are being collected, so an exception in one
// of them fails the whole file and not just its case.
test.each<[string, ReturnType<typeof edit>, { hasChanges: boolean; canSave: boolean }]>([
  ['nothing changed', edit({}), { hasChanges: false, canSave: false }],
  ['a title', edit({ title: 'New' }), { hasChanges: true, canSave: true }],
  ['only a refused title', edit({ title: '#' }, ['title']), { hasChanges: false, canSave: false }],
  [
    'a price beside a refused title',
    edit({ title: '#', price: '80' }, ['title']),
    { hasChanges: true, canSave: false },
  ],
  ['a price above the limit', edit({ price: '100001' }), { hasChanges: false, canSave: false }],
  ['no edition', edit({ totalCopies: '0', title: 'New' }), { hasChanges: true, canSave: false }],
  [
    'other terms, for which a price does not count',
    edit({ terms: 'FRE', price: '' }),
    { hasChanges: true, canSave: true },
  ],
  [
    'the price of a free work',
    edit({ price: '80' }, [], createArtwork({ sale_type: 'FRE' })),
    { hasChanges: false, canSave: false },
  ],
  [
    'a sale without a price',
    edit({ terms: 'SRB' }, [], createArtwork({ sale_type: 'FRE', price: null })),
    { hasChanges: true, canSave: false },
  ],
])('%s', (_, { hasChanges, canSave }, expected) => expect({ hasChanges, canSave }).toEqual(expected));

test('a stored price above the limit stays, a new one is refused with its reason', () => {
  // Only the title is changed in the first check, so the limit of 100000 isn't applied to the
  // price of 150000. One copy meets the minimum, which leaves the price as the only possible
  // fault.
  const dear = createArtwork({ sale_type: 'SRB', price: 150_000, total_copies: 1 });
  expect(edit({ title: 'New' }, [], dear).canSave).toBe(true);
  expect(edit({ price: '150001' }, [], dear).faults.price).toBe('Maximum allowed is 100000.');
});

test('a save keeps what nobody touched', () => {
  const untouched = toArtworkRecord(artwork, toArtworkForm(artwork));
  expect(untouched).toMatchObject({ creation_date: '05/2019', preview_wm: 1, price: 12.5, total_copies: 10 });
  // The new year keeps the stored month, 05. With the terms FRE the edited `hidePrice` is ignored
  // and the stored one goes out, while `price` isn't even a key of the record.
  const moved = toArtworkRecord(artwork, edit({ year: '2021', terms: 'FRE', hidePrice: true }).values);
  expect(moved).toMatchObject({ creation_date: '05/2021', sale_type: 'FRE', hide_price: artwork.hide_price });
  expect(moved).not.toHaveProperty('price');
});

test('what came without a value is not sent back, unless it was changed', () => {
  const gaps = { category: null, creation_date: '', sale_type: null, description: null, preview_wm: null };
  // The cast is needed because the gaps put null where the type doesn't allow it. The link 'x' is
  // there so that emptying it is a real change.
  const cut = { ...artwork, ...gaps, currency: null, link: 'x' } as unknown as typeof artwork;
  // The round trip through JSON drops keys whose value is undefined, so the checks see what a JSON
  // body would carry.
  const send = (changes: Partial<ArtworkForm>) =>
    JSON.parse(JSON.stringify(toArtworkRecord(cut, edit(changes, [], cut).values))) as object;
  const renamed = send({ title: 'New' });
  for (const field of [...Object.keys(gaps), 'currency']) expect(renamed).not.toHaveProperty(field);
  // The missing currency goes out as USD because the terms changed, and the untouched price goes
  // out as the received number, not as the form's string.
  const sold = { sale_type: 'SRB', price: 12.5, currency: 'USD', description: 'Dusk', link: '' };
  expect(send({ terms: 'SRB', description: 'Dusk', link: '' })).toMatchObject(sold);
  // The form equals the stored one here: the description is empty in both. Only its place in the
  // `changed` list gets the empty text sent, while the category, which isn't listed, stays
  // undefined.
  const emptied = toArtworkRecord(cut, toArtworkForm(cut), ['description']);
  expect(emptied).toMatchObject({ description: '', category: undefined });
});

test('one orientation always stays chosen', () => {
  const landscape = { landscape_mode: true, portrait_mode: false };
  // Switching off the last orientation returns the very same object, which is why this compares by
  // identity.
  expect(toggleLandscape(landscape)).toBe(landscape);
  const both = toggleArtworkPortrait(landscape);
  expect(both).toEqual({ landscape_mode: true, portrait_mode: true, portrait_submode: 1 });
  expect(toggleLandscape(both).landscape_mode).toBe(false);
  // Switching off portrait when it is the only choice turns landscape on, and the submode is gone
  // from the result.
  expect(toggleArtworkPortrait({ ...both, landscape_mode: false })).toEqual(landscape);
});

test('a link names its scheme first', () => {
  // The first three pass: an empty link, a scheme in capitals and a scheme other than the web's.
  // The others fail for text before the scheme, a missing host and a missing scheme.
  const links = ['', 'HTTPS://orvo.test', 'ftp://files', 'see http://orvo.test', 'http://?x', 'orvo.test'];
  expect(links.filter(isLink)).toEqual(links.slice(0, 3));
});
