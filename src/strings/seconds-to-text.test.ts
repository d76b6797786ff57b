import { secondsToText } from './seconds-to-text';

test.each([
  [0, '00:00'],
  [59.9, '00:59'],
  [65.7, '01:05'],
  [3599.9, '59:59'],
  [3600, '01:00:00'],
  [3661, '01:01:01'],
  [360_000, '100:00:00'],
])('%d seconds read %s', (seconds, text) => expect(secondsToText(seconds)).toBe(text));
