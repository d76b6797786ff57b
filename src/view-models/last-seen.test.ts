/*
 * With the clock held at noon on 5 March 2024, checks the text for no moment, the same day, the
 * evening before and the year before.
 */
import { getLastSeenText } from './last-seen';

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 5, 12, 0, 0) }));
afterEach(() => jest.useRealTimers());

test.each([
  [undefined, undefined],
  [new Date(2024, 2, 5, 9, 5), 'Last Seen at 09:05'],
  [new Date(2024, 2, 4, 23, 59), 'Last Seen: Mar 04, 2024 23:59'],
  [new Date(2023, 2, 5, 9, 5), 'Last Seen: Mar 05, 2023 09:05'],
  [new Date(2023, 8, 3, 21, 40), 'Last Seen: Sept 03, 2023 21:40'],
])('%s reads "%s"', (moment, text) => {
  expect(getLastSeenText(moment)).toBe(text);
});
