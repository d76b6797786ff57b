/*
 * Feeds the converter settings stored as texts, then values of odd types, then nothing, and
 * compares the records that come out. The tests show which fields fall back to a default, which
 * are left out and which pass through untouched.
 */
import { convertServerSettingsObject } from './convert-server-settings';
import type { StoredTvSettings } from './tv-settings';

/**
 * 'TRUE' and 'yes' aren't exactly 'true', so they become false. The missing
 * `videoPlaybackDuration` goes through `Number(undefined)` to NaN, and the null preset is read as
 * an empty record.
 */
const stored: StoredTvSettings = {
  Info: { id: 5, name: 'Hall' },
  appearance: {
    muted: 'true',
    kenBurnsDebug: 'TRUE',
    imagePlaybackDuration: '60',
    matting: { enabled: 'true', matSize: '20', matColor: 'blur' },
    infoMode: 'OFF',
    aKeyOfTomorrow: 'kept',
  },
  schedule: [{ id: 'a', name: 'Week', daysOfWeek: ['7', '1', '3'], enabled: 'true', startHour: '8' }, null],
  lock: { isLocked: 'true', useLockCode: 'yes', unknown: 'dropped' },
};

test('texts become flags, numbers and lists; what the app doesn’t know stays in the appearance alone', () => {
  const settings = convertServerSettingsObject(stored);
  expect(settings).toMatchObject({
    Info: { id: 5, name: 'Hall' },
    appearance: {
      muted: true,
      kenBurnsDebug: false,
      imagePlaybackDuration: 60,
      videoPlaybackDuration: NaN,
      matting: { enabled: true, matSize: 20, matColor: 'blur' },
      infoMode: 'OFF',
      aKeyOfTomorrow: 'kept',
    },
    schedule: [
      { id: 'a', name: 'Week', daysOfWeek: [7, 1, 3], enabled: true, startHour: 8, channels: [] },
      { enabled: false, daysOfWeek: [] },
    ],
    downloads: { autoDownload: false },
  });
  // `toEqual` is needed to show that `unknown` is gone: `toMatchObject` would let an extra key
  // pass.
  expect(settings.lock).toEqual({
    isLocked: true,
    useLockCode: false,
    lockContent: false,
    lockSettings: false,
    lockRemote: false,
    lockCode: '',
  });
  // Fails if the first conversion changed `stored`.
  expect(convertServerSettingsObject(stored)).toEqual(settings);
});

test('what is no text where one belongs is left out, and a preset is whole', () => {
  const odd = { Info: { id: 5, name: {} }, appearance: { infoMode: {}, matting: { matColor: null } } };
  const { Info, appearance, schedule, lock } = convertServerSettingsObject({
    ...odd,
    schedule: [{ id: 7, name: {}, startHour: 'soon' }],
    lock: { lockCode: {} },
  } as never);
  // `Info` has no rules, so its unreadable name is left out, while the lock code falls back to an
  // empty text.
  expect([Info, lock.lockCode]).toEqual([{ id: 5 }, '']);
  expect(appearance).not.toHaveProperty('infoMode');
  expect(appearance.matting).not.toHaveProperty('matColor');
  // 'soon' gives NaN, so `startHour` takes its default 0; the missing `endHour` and `volume` take
  // 1 and 100.
  expect(schedule).toMatchObject([{ id: 7, name: '', startHour: 0, endHour: 1, volume: 100 }]);
});

test('nothing stored, or something odd, still gives a whole record', () => {
  const empty = convertServerSettingsObject(undefined);
  expect(empty).toMatchObject({
    Info: {},
    Appearance: {},
    schedule: [],
    appearance: { matting: { enabled: false } },
  });
  // A schedule that is no list counts as empty. `toEqual` takes NaN as equal to NaN.
  expect(convertServerSettingsObject({ Info: {}, schedule: 'none' })).toEqual(empty);
});
