import { noteServiceTime, serviceNow } from '.';

const NOW = Date.parse('2026-03-05T12:00:00.400Z');
const SECOND = 1000;

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

test('the known lead of the clock changes only by what a reply rules out', () => {
  const leadAfter = (date: string | null, secondsUnderWay = 0) => {
    noteServiceTime(date, NOW - secondsUnderWay * SECOND);
    return Date.now() - serviceNow();
  };
  // The date is that of the same second, is missing or unreadable, or its reply was under way for long.
  expect(leadAfter('Thu, 05 Mar 2026 12:00:00 GMT')).toBe(0);
  expect(leadAfter(null)).toBe(0);
  expect(leadAfter('soon')).toBe(0);
  expect(leadAfter('Thu, 05 Mar 2026 11:59:00 GMT', 80)).toBe(0);

  expect(leadAfter('Thu, 05 Mar 2026 11:55:00 GMT')).toBe(299.4 * SECOND);
  expect(leadAfter('Thu, 05 Mar 2026 12:10:00 GMT')).toBe(-599.6 * SECOND);
});
