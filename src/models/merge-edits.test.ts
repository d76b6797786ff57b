/*
 * Each case gives the merge three versions: the record as edited here, as it was before, and as it
 * stands now. The cases go from single fields to groups of fields, then to lists of records with
 * ids, and last to records that have to be matched without one.
 */
import { mergeEdits, mergeLists } from './merge-edits';

const before = { a: 1, kept: 'x', removed: 1, inner: { b: 1, c: 1 }, list: [1, 2] };

// Where both sides changed a field, the edit wins. A list of plain values counts as one field, so
// [1] replaces [1, 2, 3] whole.
test.each([
  ['nothing edited', before, { ...before, a: 2 }, { ...before, a: 2 }],
  ['another field', { ...before, a: 5 }, { ...before, kept: 'y' }, { ...before, a: 5, kept: 'y' }],
  ['the same field', { ...before, a: 5 }, { ...before, a: 6 }, { ...before, a: 5 }],
  [
    'another field of the same section',
    { ...before, inner: { b: 5, c: 1 } },
    { ...before, inner: { b: 1, c: 6, tomorrow: 1 } },
    { ...before, inner: { b: 5, c: 6, tomorrow: 1 } },
  ],
  ['a list of values', { ...before, list: [1] }, { ...before, list: [1, 2, 3] }, { ...before, list: [1] }],
])('edits and news meet: %s', (_, edited, now, expected) => {
  expect(mergeEdits(edited, before, now)).toEqual(expected);
});

test('what an edit took away or brought stays so', () => {
  const { removed: _, ...edited } = { ...before, brought: 1 };
  expect(mergeEdits<object>(edited, before, { ...before, a: 2 })).toEqual({ ...edited, a: 2 });
  // `toEqual` treats a key that holds undefined like a missing one, so only `in` shows that the
  // field is gone.
  expect('removed' in mergeEdits<object>(edited, before, before)).toBe(false);
});

test('fields that say one thing between them are never mixed', () => {
  const at = (startHour: number, startMinute: number, volume = 50) => ({ startHour, startMinute, volume });
  // Only the minute was edited, but the hour comes along: 8:30, not 9:30. The volume is outside
  // that group and keeps the newer 20.
  expect(mergeEdits(at(8, 30), at(8, 0), at(9, 0, 20))).toEqual(at(8, 30, 20));
  expect(mergeEdits(at(8, 0, 70), at(8, 0), at(9, 15))).toEqual(at(9, 15, 70));
});

/** Lists of records, written as their ids; a capital stands for a changed record. */
const list = (ids: string) =>
  [...ids].map((id) => ({ id: id.toLowerCase(), isChanged: id !== id.toLowerCase() }));

// The current order leads and additions from here are woven in: d stands before a in "dabc", so
// "xabc" becomes "xdabc". After a move here the edited order leads instead: x goes into "cab"
// before c, as in "abxc".
test.each([
  ['added here, and there', 'abcd', 'abcx', 'abcxd'],
  ['added in front here, and there', 'dabc', 'xabc', 'xdabc'],
  ['the same one added on both', 'abcd', 'dabc', 'dabc'],
  ['removed here, another one there', 'ac', 'ab', 'a'],
  ['removed here, and one added there', 'ac', 'abxc', 'axc'],
  ['changed here, moved there', 'aBc', 'cba', 'cBa'],
  ['changed here, removed there', 'aBc', 'ac', 'ac'],
  ['moved here, one added there', 'cab', 'abxc', 'xcab'],
  ['moved on both', 'cab', 'bac', 'cab'],
  ['emptied here, one added there', '', 'abcx', 'x'],
])('lists keep what both did: %s', (_, edited, now, expected) => {
  expect(mergeEdits(list(edited), list('abc'), list(now))).toEqual(list(expected));
});

test('a list that was missing is an empty one', () => {
  const [sea, sky] = [{ text: 'sea' }, { text: 'sky' }];
  expect(mergeEdits([sea], undefined, [sky])).toEqual([sky, sea]);
  expect(mergeEdits([sea], null, undefined)).toEqual([sea]);
});

test('records without an id are recognised by what they say, their name or their place', () => {
  const preset = (Name: string, Volume = 50) => ({ Name, Volume });
  const [day, night, spare] = [preset('Day'), preset('Night'), preset('Spare')];
  const stored = [day, night, spare];
  const merge = (edited: object[], now: object[]) => mergeEdits(edited, stored, now);
  // "Late" matches no old preset by content or name, so its place links it to "Night"; the new
  // name then meets the new volume in one record.
  expect(merge([day, preset('Late'), spare], [day, preset('Night', 20), spare])).toEqual([
    day,
    preset('Late', 20),
    spare,
  ]);
  expect(merge([night, spare], [day, night, preset('Spare', 20), preset('New')])).toEqual([
    night,
    preset('Spare', 20),
    preset('New'),
  ]);
  // Both additions match no old preset and share their JSON text as key, so they become one entry.
  expect(merge([...stored, preset('New')], [...stored, preset('New')])).toHaveLength(4);
});

test('a record that was added and changed before it was saved is one', () => {
  const [saved, waiting, edited] = [[], [{ Name: 'New' }], [{ Name: 'New', Volume: 20 }]];
  for (const now of [saved, waiting]) {
    expect(mergeEdits<object[]>(edited, waiting, mergeEdits(waiting, saved, now))).toEqual(edited);
  }
});

test('values can be known by a key of their own', () => {
  expect(mergeLists([1, 2, 5], [1, 2], [2, 7], (ids) => ids)).toEqual([2, 7, 5]);
});
