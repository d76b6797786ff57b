/*
 * Checks the order of dotted version numbers and the clean-up of a label into such a number.
 */
import { compareVersionNumbers, parseVersion } from './version-numbers';

// In the last row "x" becomes NaN, which is neither above nor below zero, so that part is skipped
// and 2 against 1 decides.
test.each([
  ['1.10', '1.9', 1],
  ['1.14.11.3', '1.14.11', 0],
  ['1.2', '1.2.9', 0],
  ['1.14.11.3', '1.15', -1],
  ['1.x.2', '1.0.1', 1],
])('%s against %s is %i', (first, second, result) => {
  expect(compareVersionNumbers(first, second)).toBe(result);
});

test('a version label becomes dotted numbers', () => {
  expect(parseVersion('v1.14.11(3)')).toBe('1.14.11.3');
});
