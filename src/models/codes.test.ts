/*
 * Checks that the rows of each exported code table have unique ids and labels, and that the list
 * of years follows today's date.
 */
import * as artwork from './artwork-codes';
import * as channel from './channel-codes';

/**
 * Exports that aren't arrays, such as `CATALOG_KEYS_TO_CONTENT`, are skipped; a new array export
 * is covered by itself.
 */
const lists = Object.entries({ ...artwork, ...channel }).filter(([, value]) => Array.isArray(value)) as [
  string,
  { id: unknown; text?: string; label?: string }[],
][];

test.each(lists)('%s has one row with a label for each code', (_name, rows) => {
  expect(new Set(rows.map(({ id }) => id)).size).toBe(rows.length);
  expect(rows.filter(({ text, label }) => !(text ?? label))).toEqual([]);
});

test('years run from this one down to the first', () => {
  const year = new Date().getFullYear();
  expect(artwork.getYearsList).toHaveLength(year);
  expect(artwork.getYearsList[0].text).toBe(String(year));
  expect(artwork.getYearsList.at(-1)?.id).toBe('1');
});
