import { mergeEdits } from './merge-edits';

const before = { a: 1, kept: 'x', removed: 1, inner: { b: 1, c: 1 }, list: [1, 2] };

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
  ['a list', { ...before, list: [1] }, { ...before, list: [1, 2, 3] }, { ...before, list: [1] }],
])('edits and news meet: %s', (_, edited, now, expected) => {
  expect(mergeEdits(edited, before, now)).toEqual(expected);
});

test('what an edit took away or brought stays so', () => {
  const { removed: _, ...edited } = { ...before, brought: 1 };
  expect(mergeEdits<object>(edited, before, { ...before, a: 2 })).toEqual({ ...edited, a: 2 });
  expect('removed' in mergeEdits<object>(edited, before, before)).toBe(false);
});
