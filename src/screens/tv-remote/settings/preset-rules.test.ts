/*
 * Checks that changingPreset writes only what the form changed, even if the TV's list has moved on
 * since.
 */
import type { TvSchedulePreset } from '@/models/display';

import { changingPreset } from './preset-rules';

const opened = { id: 'a', name: 'Day', startHour: 8, startMinute: 0, volume: 50 } as TvSchedulePreset;

test('a preset keeps the hours that somebody else gave it while its form was open', () => {
  const change = changingPreset('a', { ...opened, name: 'Morning' }, opened);
  const now = { ...opened, startHour: 9, startMinute: 30 };
  expect(change([now])).toEqual([{ ...now, name: 'Morning', lastModified: expect.any(Number) }]);
  // With no preset 'a' in the list, the edit adds nothing and leaves 'b' as it was.
  expect(change([{ ...now, id: 'b' }])).toEqual([{ ...now, id: 'b' }]);
  // Hour and minute are merged as one value.
  const later = changingPreset('a', { ...opened, startMinute: 15 }, opened);
  // Only the minute was edited, but hour 8 goes with it: the result is 8:15, not a mix of 9 and
  // 15.
  expect(later([now])).toMatchObject([{ startHour: 8, startMinute: 15 }]);
});
