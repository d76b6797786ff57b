/*
 * Checks where `splitText` cuts, and that no part exceeds the limit.
 */
import { splitText } from './split-text';

it.each([
  ['a short text', 'One. Two.', 20, ['One. Two.']],
  ['sentences', 'One two. Three four. Five.', 16, ['One two.', 'Three four.', 'Five.']],
  ['words', 'one two three four', 9, ['one two', 'three', 'four']],
  ['one endless word', 'abcdefgh', 3, ['abc', 'def', 'gh']],
  ['nothing', '  ', 3, []],
])('splits %s', (_, text, limit, parts) => {
  expect(splitText(text, limit)).toEqual(parts);
  expect(parts.every(({ length }) => length <= limit)).toBe(true);
});
