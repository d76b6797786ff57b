/*
 * Checks the overlap of weekly presets and whether one is running, mainly where a span crosses
 * midnight or the end of the week.
 */
import { havePresetsOverlapInTime, isPresetRunning } from './tv-schedule';
import type { TvSchedulePreset } from './tv-settings';

const EVERY_DAY = [7, 1, 2, 3, 4, 5, 6];

/**
 * Splitting "22:00-02:00" gives four strings, which the schedule code converts itself. The times
 * also serve as the id, by which a preset is left out of its own comparison.
 */
const preset = (times: string, daysOfWeek = EVERY_DAY, fields = {}) => {
  const [startHour, startMinute, endHour, endMinute] = times.split(/[:-]/);
  return {
    id: times,
    enabled: true,
    startHour,
    startMinute,
    endHour,
    endMinute,
    daysOfWeek,
    ...fields,
  } as unknown as TvSchedulePreset;
};

// "10:30-10:15" on day 3 starts at minute 4950 of the week and lasts 1425, so it ends at 6375. A
// start at 10:00 on day 4 is minute 6360 and overlaps; one at 10:15 is exactly 6375 and doesn't.
test.each<[TvSchedulePreset, TvSchedulePreset, boolean]>([
  [preset('10:00-12:00'), preset('12:00-14:00'), false],
  [preset('10:00-12:00'), preset('11:59-14:00'), true],
  [preset('10:00-12:00', [1]), preset('10:00-12:00', [2]), false],
  // Over midnight, and over the end of the week, whichever day it is today.
  [preset('22:00-02:00', [1]), preset('01:00-03:00', [2]), true],
  [preset('22:00-02:00', [1]), preset('01:00-03:00', [1]), false],
  [preset('22:00-02:00', [6]), preset('01:00-03:00', [7]), true],
  [preset('22:00-02:00', [7]), preset('01:00-03:00', [1]), true],
  [preset('10:30-10:15', [3]), preset('10:00-10:10', [4]), true],
  [preset('10:30-10:15', [3]), preset('10:15-10:30', [4]), false],
  [preset('10:00-12:00', [1, 2], { enabled: false }), preset('10:00-12:00'), false],
])('%j and %j', (one, other, isInTheWay) => {
  expect(havePresetsOverlapInTime(one, [one, other])).toBe(isInTheWay);
  // Swaps the roles, as overlap is mutual, and passes copies, so the preset must be recognized by
  // id.
  expect(havePresetsOverlapInTime(other, [{ ...one }, { ...other }])).toBe(isInTheWay);
});

test('runs from its first minute to the one before its end, also past midnight', () => {
  // Months count from 0, so this is 1 November 2026, a Sunday.
  const sunday = (hour: number, minute: number) => new Date(2026, 10, 1, hour, minute);
  const night = preset('22:00-02:00', [6]);
  expect(
    [sunday(0, 0), sunday(1, 59), sunday(2, 0), sunday(22, 0)].map((at) => isPresetRunning(night, at)),
  ).toEqual([true, true, false, false]);
});
