/*
 * Checks that readable settings pass through unchanged and that damaged ones leave no known field
 * with a value of the wrong kind. `breakEach` supplies broken copies of the sample, each with a
 * name for its fault; they are read and then compared with the intact sample. The last test covers
 * preset times, which are stored in two forms.
 */
import { readPlayerSettings } from './read-player-settings';
import { breakEach } from './testing/break-each';

const settings = {
  Info: { id: 5, name: 'Lobby', AppVersion: '3.4', Width: 3840 },
  Appearance: {
    Volume: 35,
    VolumeMute: false,
    ChannelCover: { IsChecked: true, Color: 'FFFFFF' },
    ArtworkMatting: { MinPercents: '10' },
    AwCreditStrip: { Mode: 'AUTO', Duration: { Start: 10 }, Content: { Type: 'C', Url: '', Title: '' } },
  },
  Schedule: [
    {
      Name: 'Night',
      IsChecked: true,
      StartHour: '23',
      StartMinute: '30',
      StartTime: '1970-01-01T23:30:00.000Z',
      EndHour: '07',
      EndMinute: '00',
      EndTime: '1970-01-01T07:00:00.000Z',
      Brightness: 10,
      Volume: 0,
      Channels: [7],
    },
  ],
  PlayerControls: { Lock: { IsLocked: true, LockCode: '4321' } },
  DateAndTime: { TimeZone: { Offset: '+01:00' } },
  DeviceStorage: { StorageOptions: [{ Name: 'Disk', Path: '/disk', FreeBytes: 9 }] },
  Advanced: { DTU: 3600 },
  Maker: { wall: [{}, null] },
};

/**
 * `typeof` says "object" for lists and null as well, so these are told apart first.
 */
const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value);

/** The fields that hold another kind of value than in the sample; missing ones are none. */
const findOdd = (value: unknown, sample: unknown, path = ''): string[] => {
  if (kindOf(value) !== kindOf(sample)) return [path];
  if (typeof value !== 'object' || value === null) return [];
  // Goes through the fields of the result, so a dropped field is no fault. A field that the sample
  // lacks does count as odd: a default that a reader adds must have its counterpart in the sample.
  // List entries are compared with the sample's first one.
  return Object.entries(value).flatMap(([field, inner]) =>
    findOdd(inner, (sample as Record<string, unknown>)[Array.isArray(value) ? 0 : field], `${path}.${field}`),
  );
};

test('settings in order stay as they are; in others, no field holds a value of the wrong kind', () => {
  expect(readPlayerSettings(settings)).toEqual(settings);
  // Keys without a reader pass through as they are, so a broken `Maker` would be reported although
  // the reader did its work.
  const { Maker: _, ...known } = settings;
  const faults = [...breakEach(known)].flatMap(([fault, broken]) => {
    const odd = findOdd(readPlayerSettings(broken), known);
    return odd.length ? `${fault}: ${odd.join()}` : [];
  });
  expect(faults).toEqual([]);
});

test('a preset with an unreadable time takes it from the other form, else shows that of a new preset', () => {
  const [night] = settings.Schedule;
  const read = (fields: object) => readPlayerSettings({ Schedule: [{ ...night, ...fields }] })?.Schedule[0];
  expect(read({ StartHour: {} })).toEqual(night);
  // The number 23 becomes text, and `StartTime` is rebuilt from 23 and 30.
  expect(read({ StartTime: null, StartHour: 23 })).toEqual(night);
  // Neither form of the end is readable, so it shows minute 60, which is 01:00, and "soon" stays
  // as sent.
  expect(read({ EndTime: 'soon', EndHour: null, EndMinute: [] })).toEqual({
    ...night,
    EndHour: '01',
    EndTime: 'soon',
  });
});
