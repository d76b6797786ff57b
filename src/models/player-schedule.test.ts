/*
 * Pins down which preset counts as running at a given minute, by the phone's clock or in a zone of
 * the player's own, and which volume follows from it. The cases that depend on time freeze the
 * clock first, because the code reads it at the moment of the call; real timers return after each
 * test.
 */
import type { PlayerDeviceSettings, PlayerSchedulePreset } from './player-settings';
import { getCurrentSchedulePreset, getVolumeConfig } from './player-schedule';

afterEach(() => jest.useRealTimers());

/**
 * `fields` is spread last, so a case can override any default, such as `IsChecked` or `Volume`.
 */
const preset = (from: string, to: string, fields: Partial<PlayerSchedulePreset> = {}) =>
  ({
    Name: `${from}-${to}`,
    IsChecked: true,
    StartTime: `1970-01-01T${from}:00.000Z`,
    EndTime: `1970-01-01T${to}:00.000Z`,
    Volume: '40',
    ...fields,
  }) as PlayerSchedulePreset;

/** Sets the phone's local time. */
const setClock = (time: string) => {
  const [hours, minutes, seconds = 0] = time.split(':').map(Number);
  jest.useFakeTimers({ now: new Date(2024, 6, 1, hours, minutes, seconds) });
};

/**
 * `NIGHT` ends at minute 360, before its start at 1320, so it runs when the time is past 1320 or
 * before 360.
 */
const [DAY, NIGHT] = [preset('10:00', '11:00'), preset('22:00', '06:00')];

// Seconds don't count: 10:00:30 is still minute 600, the excluded first minute of `DAY`.
test.each([
  ['10:00:30', null],
  ['10:01', DAY],
  ['10:59', DAY],
  ['11:00', null],
  ['21:59', null],
  ['22:30', NIGHT],
  ['05:59', NIGHT],
  ['06:00', null],
])('at %s runs %j', (time, running) => {
  setClock(time);
  // The unchecked preset stands first and the first match wins, so it would hide the others if its
  // flag were ignored.
  expect(getCurrentSchedulePreset([preset('00:00', '23:59', { IsChecked: false }), DAY, NIGHT])).toBe(
    running,
  );
});

test('a player with a time zone of its own follows that, any other the phone’s', () => {
  const runningIn = (Offset: string, IsChecked = true) =>
    getCurrentSchedulePreset([DAY, NIGHT], { IsChecked, Offset });
  // 05:00 UTC is 10:30 at +05:30, 23:00 at -06:00 and 07:00 at +02:00, which neither preset
  // covers.
  jest.useFakeTimers({ now: Date.UTC(2024, 6, 1, 5) });
  expect(['+05:30', '-06:00', '+02:00'].map((offset) => runningIn(offset))).toEqual([DAY, NIGHT, null]);
  setClock('10:30');
  expect([runningIn('+05:30', false), runningIn('')]).toEqual([DAY, DAY]);
});

test('a running preset sets the volume and nobody else can', () => {
  const settings = {
    Appearance: { Volume: '70', VolumeMute: false, VolumeIsChecked: true },
  } as unknown as PlayerDeviceSettings;
  // Mute follows from the preset's own volume of 0, although the settings say `VolumeMute: false`.
  expect(getVolumeConfig(settings, preset('10:00', '11:00', { Volume: '0' }))).toEqual({
    Volume: 0,
    VolumeMute: true,
    OnlineControlEnabled: true,
    blockedBySchedule: true,
  });
  expect(getVolumeConfig(settings, null)).toEqual({
    Volume: 70,
    VolumeMute: false,
    OnlineControlEnabled: true,
  });
  expect(getVolumeConfig(null, null)).toEqual({});
  expect(getVolumeConfig({ Info: settings.Info } as PlayerDeviceSettings, null)).toEqual({});
});
