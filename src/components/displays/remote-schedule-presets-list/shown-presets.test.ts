/*
 * Checks which presets are shown around the running one, in what order, and how many are counted
 * as hidden.
 */
import type { PlayerSchedulePreset } from '@/models/display';

import { getShownPresets } from './shown-presets';

const preset = (Name: string, start: string, IsChecked = true) =>
  ({
    Name,
    IsChecked,
    StartHour: start,
    StartMinute: '00',
    EndHour: '23',
    EndMinute: '30',
  }) as PlayerSchedulePreset;

/**
 * Out of order on purpose, so the expected names also prove the sorting. Index 5 is 12 o'clock,
 * fourth once sorted: one before it and two after give 10 12 14 22.
 */
const day = ['14', '06', '22', '08', '10', '12'].map((hour) => preset(`at ${hour}`, hour));

test.each([
  ['five and fewer all show', day.slice(0, 5), null, '06 08 10 14 22', 0],
  ['around the first', day, 1, '06 08 10', 3],
  ['around one in the middle', day, 5, '10 12 14 22', 2],
  ['around the last', day, 2, '14 22', 4],
  ['the first two while none runs', day, null, '06 08', 4],
])('%s', (_, presets, running, names, hidden) => {
  const off = preset('off', '01', false);
  const result = getShownPresets([off, ...presets], running === null ? null : day[running]);
  expect(result.shown.map(({ Name }) => Name)).toEqual(names.split(' ').map((hour) => `at ${hour}`));
  expect(result.hidden).toBe(hidden);
});
