/*
 * Reads the settings of a player field by field, so that one bad value costs its own field and not
 * the record around it. Small readers for texts, numbers, flags and colors are nested in the shape
 * of the settings. Keys without a reader pass through untouched, which keeps those that the app
 * doesn't know. Presets need a second step: once their fields are read, each time is settled from
 * its two stored forms.
 */
import { readMinuteOfDay } from './player-schedule';
import { toMoment } from './player-preset';
import type { PlayerDeviceSettings, PlayerSchedulePreset } from './player-settings';
import { readFields, readFlag, readListOf, readNumber, readText, type Read } from './read-fields';

type Settings = PlayerDeviceSettings;
type Appearance = Settings['Appearance'];
/**
 * These sections are optional, but a reader is typed by the value it finds, so `NonNullable` takes
 * undefined out.
 */
type Lock = NonNullable<Settings['PlayerControls']['Lock']>;
type Filter = NonNullable<Settings['PlayerControls']['AgeRestriction']>;
type Strip = NonNullable<Appearance['AwCreditStrip']>;
type StorageOption = NonNullable<Settings['DeviceStorage']['StorageOptions']>[number];

/** What can't be read is as in a new preset. */
const readPresetFields = readFields<PlayerSchedulePreset>(
  {
    Name: readText,
    IsChecked: readFlag,
    StartHour: readText,
    StartMinute: readText,
    EndHour: readText,
    EndMinute: readText,
    StartTime: readText,
    EndTime: readText,
    Brightness: readNumber,
    Volume: readNumber,
    HdmiOff: readFlag,
    ChannelsAreChecked: readFlag,
    Channels: readListOf(readNumber),
  },
  { Name: '', Brightness: 100, Volume: 100 },
);

/**
 * Presets hold each time twice: the form that can't be read is taken from the other. Without either, a time is shown,
 * but the moment stays unreadable: such a preset overlaps no other.
 */
function readTime(
  hour: string | undefined,
  minute: string | undefined,
  moment: string | undefined,
  rest: number,
) {
  // "23" and "30" give 1410. If either part is missing, the sum is NaN and the whole typed form
  // counts as unreadable.
  const typed = Number(hour) * 60 + Number(minute);
  // A moment that is no date gives NaN here and doesn't throw.
  const told = readMinuteOfDay(moment ?? '');
  // The order is the precedence: typed time, then moment, then `rest`. Testing for finite numbers
  // keeps midnight, which is 0 and would be lost with `||`. Both callers pass a finite `rest`, so
  // something is found and the `!` holds.
  const time = [typed, told, rest].find(Number.isFinite)!;
  // 1410 becomes "23" and "30", and 60 becomes "01" and "00". Padding also turns a sent hour of 7
  // into "07".
  const [hours, minutes] = [Math.floor(time / 60), time % 60].map((part) => String(part).padStart(2, '0'));
  // The moment is rebuilt only from a typed time. If neither form is readable, building it from
  // `rest` would turn a placeholder into a real time span, so the sent text is kept.
  const isTypedOnly = !Number.isFinite(told) && Number.isFinite(typed);
  return { hours, minutes, moment: isTypedOnly ? toMoment(hours, minutes) : (moment ?? '') };
}

/**
 * An entry that is no record gives undefined and is left out of `Schedule`; any record becomes a
 * complete set of times.
 */
const readPreset: Read<PlayerSchedulePreset> = (value) => {
  const preset = readPresetFields(value);
  if (!preset) return undefined;
  // The last argument is the minute shown if all else fails: a start of 0 is 00:00, and an end of
  // 60 is 01:00.
  const start = readTime(preset.StartHour, preset.StartMinute, preset.StartTime, 0);
  const end = readTime(preset.EndHour, preset.EndMinute, preset.EndTime, 60);
  return {
    ...preset,
    StartHour: start.hours,
    StartMinute: start.minutes,
    StartTime: start.moment,
    EndHour: end.hours,
    EndMinute: end.minutes,
    EndTime: end.moment,
  };
};

/**
 * Accepts three to eight hexadecimal digits with or without "#". A color sent as the number 112233
 * becomes text and passes, while "red" is dropped.
 */
const readColor: Read<string> = (value) => {
  const text = readText(value);
  return text && /^#?[\da-f]{3,8}$/i.test(text) ? text : undefined;
};

/** A number that is sent as text. */
const readDigits: Read<string> = (value) => readText(readNumber(value));

/**
 * A plain table of readers and not a reader itself, so that `ArtworkCover` can spread it and add
 * two flags of its own.
 */
const COVER = { IsChecked: readFlag, Color: readColor, BGColor: readColor, ShowCredit: readFlag };

/**
 * Stands in for a whole `Content` that can't be read, and for its single fields: `{ Type: 'C' }`
 * keeps its type and gains `Url` and `Title`. Strips without content share this very object, so it
 * must not be changed in place.
 */
const BOTH_ELEMENTS: Strip['Content'] = { Type: 'C Q', Url: '', Title: '' };

/**
 * The casts narrow the type for the compiler alone. At run time any text passes, so a `Mode` that
 * the app doesn't know survives the read.
 */
const readStrip = readFields<Strip>(
  {
    Mode: readText as Read<Strip['Mode']>,
    Duration: readFields<Strip['Duration']>({ Start: readNumber, End: readNumber }),
    Content: readFields<Strip['Content']>(
      { Type: readText as Read<Strip['Content']['Type']>, Url: readText, Title: readText },
      BOTH_ELEMENTS,
    ),
  },
  { Content: BOTH_ELEMENTS },
);

/** Older players send the names joined by commas. */
const readModes: Read<string[] | string> = (value) =>
  Array.isArray(value) ? readListOf(readText)(value) : readText(value);

/**
 * The settings of an older player or a group, without the values that can't be read. Savers send those back as they
 * were.
 */
export const readPlayerSettings = readFields<Settings>({
  Info: readFields<Settings['Info']>({
    name: readText,
    location: readText,
    playerType: readText,
    Platform: readText,
    AppVersion: readText,
    ResourcesVersion: readText,
    OSVersion: readText,
    DeviceModel: readText,
    Width: readNumber,
    Height: readNumber,
    RefreshRate: readNumber,
    IP: readText,
  }),
  Appearance: readFields<Appearance>({
    AvailableDisplayModes: readModes,
    ChosenDisplayMode: readText,
    RotationDegrees: readNumber,
    CoverRotation: readNumber,
    ChannelCover: readFields(COVER),
    ArtworkCover: readFields({ ...COVER, ShowDescription: readFlag, ShowAWThumbnail: readFlag }),
    Brightness: readNumber,
    VolumeIsChecked: readFlag,
    Volume: readNumber,
    VolumeMute: readFlag,
    ArtworkMatting: readFields({ IsChecked: readFlag, Color: readColor, MinPercents: readDigits }),
    OverscanActive: readFlag,
    OverscanX: readNumber,
    OverscanY: readNumber,
    alwaysDisplayLogo: readFlag,
    logoTitle: readFields({
      IsChecked: readFlag,
      Text: readText,
      Font: readText,
      Color: readColor,
      BGColor: readColor,
      FontSize: readDigits,
    }),
    AwCreditStrip: readStrip,
    QR: readFields({ size: readText as Read<'S'> }),
  }),
  Schedule: readListOf(readPreset),
  PlayerControls: readFields<Settings['PlayerControls']>({
    Lock: readFields<Lock>({
      IsLocked: readFlag,
      UseLockCode: readFlag,
      LockCode: readText,
      LockContent: readFlag,
      LockSettings: readFlag,
    }),
    AgeRestriction: readFields<Filter>({ IsChecked: readFlag, Value: readText as Read<Filter['Value']> }),
    UpdateStatusInterval: readNumber,
    AlwaysOnMode: readFlag,
    StartOnBoot: readFlag,
  }),
  Controls: readFields({ Remote: readFlag, Touch: readFlag, Voice: readFlag, Camera: readFlag }),
  DateAndTime: readFields({ TimeZone: readFields({ IsChecked: readFlag, Offset: readText }) }),
  DeviceStorage: readFields<Settings['DeviceStorage']>({
    DedicatedStorage: readNumber,
    StoragePath: readText,
    StorageOptions: readListOf(
      readFields<StorageOption>({ Name: readText, Path: readText, FreeBytes: readNumber }),
    ),
  }),
  Advanced: readFields({
    DTU: readNumber,
    StaticImageDurationDivider: readNumber,
    VideoDurationDivider: readNumber,
    InteractiveDurationDivider: readNumber,
  }),
});
