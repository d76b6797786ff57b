/*
 * Checks the rules for a player's daily presets: when two overlap, which may be enabled, what a
 * new one starts with, how its channel is toggled, and how an opened one is found again in a
 * changed list.
 */
import { addPreset, canRun, findPreset, isOverlapping, toggleChannel, toMoment } from './player-preset';
import type { PlayerSchedulePreset } from './player-settings';

/**
 * Builds a preset from hours such as "22:00-02:00", which also become its name; `fields` come last
 * and so override the rest.
 */
const preset = (hours: string, IsChecked = true, fields = {}) => {
  const [StartTime, EndTime] = hours.split('-').map((time) => {
    const [hour, minute] = time.split(':');
    return toMoment(hour, minute);
  });
  return { Name: hours, IsChecked, StartTime, EndTime, ...fields } as PlayerSchedulePreset;
};

// Ends count as part of a preset, so sharing one minute is an overlap. An end before its start
// means the next day: 22:00-02:00 runs from minute 1320 to 1560 and also covers minutes 0 to 120,
// which is how it meets 01:00-03:00.
test.each([
  ['00:00-01:00', '01:00-02:00', true],
  ['00:00-01:00', '01:01-02:00', false],
  ['22:00-02:00', '01:00-03:00', true],
  ['22:00-02:00', '02:00-03:00', true],
  ['22:00-02:00', '02:30-21:59', false],
  ['22:00-00:00', '00:00-01:00', true],
  ['22:00-02:00', '23:00-23:30', true],
  ['22:00-02:00', '10:00-11:00', false],
])('%s and %s: %s', (one, other, isInTheWay) => {
  expect(isOverlapping(preset(one), preset(other))).toBe(isInTheWay);
  // Swapped as well, since each side has its own branch for running over midnight.
  expect(isOverlapping(preset(other), preset(one))).toBe(isInTheWay);
});

test('only presets that are on are in the way', () => {
  // The second is blocked by the first, which is on; the third overlaps only the second, which is
  // off, so it may run.
  const presets = [preset('00:00-01:00'), preset('00:30-02:00', false), preset('01:30-03:00', false)];
  expect(presets.map((_, place) => canRun(presets, place))).toEqual([true, false, true]);
  // An empty time can't be read, and that counts as no overlap.
  expect(isOverlapping(preset('22:00-01:00'), { StartTime: toMoment('00', '30'), EndTime: '' })).toBe(false);
});

test('a new preset is off where it would be in the way, and has what the others have', () => {
  expect(addPreset([])).toMatchObject([{ Name: 'Schedule1', IsChecked: true, Channels: [] }]);
  // The new preset starts at 00:00, just where this one ends, so it is off. `Fade` is copied from
  // the first preset, while `HdmiOff` is reset.
  const [, added] = addPreset([preset('22:00-00:00', true, { Fade: 3, HdmiOff: true })]);
  expect(added).toMatchObject({ Name: 'Schedule2', IsChecked: false, Fade: 3, HdmiOff: false });
});

test('the channel of a preset is turned on and off, also where the player has stored none', () => {
  // With neither a stored channel nor a first one, nothing changes; a stored channel is kept, and
  // the 5 is ignored.
  const [none, off] = [{ Channels: undefined }, { Channels: ['7'], ChannelsAreChecked: false }];
  const toggle = (fields: object, first?: number) => toggleChannel(preset('1:00-2:00', true, fields), first);
  expect([toggle(none), toggle({ Channels: null }, 5), toggle(off, 5)]).toMatchObject([
    {},
    { ChannelsAreChecked: true, Channels: [5] },
    { ChannelsAreChecked: true },
  ]);
});

test('an opened preset is found again, or has gone', () => {
  const [a, b, c] = ['01:00-02:00', '03:00-04:00', '05:00-06:00'].map((hours) => preset(hours));
  expect(findPreset([a, b, c], b, 1)).toBe(1);
  expect(findPreset([b, c], b, 1)).toBe(0);
  // No preset equals the opened one once its volume has changed, so the name decides.
  expect(findPreset([c, { ...b, Volume: 5 }], b, 0)).toBe(1);
  expect(findPreset([a, c], b, 1)).toBe(-1);
});
