/*
 * Checks that fractions are cut off and that full hours are dropped.
 */
import { getAudioTimeString } from './audio-time';

it.each([
  [59.9, '00:59'],
  [3599, '59:59'],
  [3725, '02:05'],
])('%d seconds are %s', (seconds, text) => {
  expect(getAudioTimeString(seconds)).toBe(text);
});
