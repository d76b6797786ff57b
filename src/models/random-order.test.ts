/*
 * Checks that shuffling loses and repeats no number, works on the caller's own array, and gives
 * undefined when there is nothing to shuffle.
 */
import { generateRandomNumbersArray, getShuffledArray } from './random-order';

test('every number comes up once', () => {
  const numbers = generateRandomNumbersArray(50, 51);
  expect(numbers).not.toEqual(Array.from({ length: 50 }, (_, index) => index + 51));
  // Sorting changes the array in place, so the check for disorder has to come first.
  expect(numbers?.sort((a, b) => a - b)).toEqual(Array.from({ length: 50 }, (_, index) => index + 51));
  expect(generateRandomNumbersArray(0)).toBeUndefined();
});

test('a list is shuffled in place', () => {
  const list = ['only'];
  expect(getShuffledArray(list)).toBe(list);
  expect(getShuffledArray([])).toBeUndefined();
});
