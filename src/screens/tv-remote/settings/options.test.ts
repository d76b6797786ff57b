/*
 * Checks the zoom keys against parsed decimals, and the wording of durations.
 */
import { formatPlaybackDuration } from './format-playback-duration';
import { KEN_BURNS_ZOOM_OPTIONS } from './options';

test('zooms equal the numbers that their texts give', () => {
  // Numbers are compared exactly, so a key such as 1.1500000000000001 would fail against 1.15.
  const texts = ['1.05', '1.1', '1.15', '1.2', '1.25', '1.3', '1.35', '1.4', '1.45', '1.5'];
  const more = ['1.55', '1.6', '1.65', '1.7', '1.75', '1.8', '1.85', '1.9', '1.95', '2'];
  expect(KEN_BURNS_ZOOM_OPTIONS.map(({ key }) => key)).toEqual([...texts, ...more].map(Number));
});

// The last case has 5 seconds left over, which must not appear.
test.each([
  [45, '45 seconds'],
  [60, '1 minute'],
  [90, '1 minute 30 seconds'],
  [3600, '1 hour'],
  [3725, '1 hour 2 minutes'],
])('%i seconds are %s', (duration, text) => expect(formatPlaybackDuration(duration)).toBe(text));
