import { secondsToWords } from './seconds-to-words';

test.each([
  [0, ''],
  [1739.9999999999998, '29 min'],
  [90, '1 min 30 sec'],
  [3601, '1 hour 1 sec'],
  [90061, '25 hour 1 min 1 sec'],
])('%d seconds', (seconds, text) => {
  expect(secondsToWords(seconds)).toBe(text);
});
