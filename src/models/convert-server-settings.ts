import { readText } from './read-fields';
import type { StoredTvSettings, TvDeviceSettings, TvSchedulePreset } from './tv-settings';

type Stored = Record<string, unknown>;

const isRecord = (value: unknown): value is Stored => typeof value === 'object' && value !== null;
const toRecord = (value: unknown): Stored => (isRecord(value) ? value : {});
const toList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const toFlag = (value: unknown) => value === 'true';

/** A rule for every field that can't be a text: as a text, "false" would count as true. */
type Rules<Fields> = {
  [Key in keyof Fields as Extract<Fields[Key], string> extends never ? Key : never]-?: (
    value: unknown,
  ) => Fields[Key];
};

/** Converts the keys that have a rule. All others are texts, except for some ids; what is no text is left out. */
function typed<Fields>(value: unknown, rules: Rules<Fields>): Fields {
  const record = toRecord(value);
  const others = Object.entries(record).filter(([, field]) => readText(field) !== undefined);
  return {
    ...Object.fromEntries(others.map(([key, field]) => [key, key === 'id' ? field : readText(field)])),
    ...Object.fromEntries(
      Object.entries<(value: unknown) => unknown>(rules).map(([key, rule]) => [key, rule(record[key])]),
    ),
  } as Fields;
}

const toNumberOr = (rest: number) => (value: unknown) => {
  const number = Number(value);
  return Number.isFinite(number) ? number : rest;
};

type Appearance = TvDeviceSettings['appearance'];

const MOVEMENT = { enabled: toFlag, speed: Number, zoom: Number, zoomEnabled: toFlag };

const APPEARANCE = {
  imagePlaybackDuration: Number,
  videoPlaybackDuration: Number,
  imageKenBurnsParams: (value: unknown) => typed<Appearance['imageKenBurnsParams']>(value, MOVEMENT),
  videoKenBurnsParams: (value: unknown) => typed<Appearance['videoKenBurnsParams']>(value, MOVEMENT),
  kenBurnsDebug: toFlag,
  muted: toFlag,
  skipSensitiveContent: toFlag,
  matting: (value: unknown) => typed<Appearance['matting']>(value, { enabled: toFlag, matSize: Number }),
  rotationDegrees: Number,
  hideDiscover: toFlag,
};

const PRESET = {
  name: (value: unknown) => readText(value) ?? '',
  channels: (value: unknown) => [...toList(value)] as TvSchedulePreset['channels'],
  daysOfWeek: (value: unknown) => toList(value).map(Number),
  enabled: toFlag,
  // What can't be read is as in a new preset.
  startHour: toNumberOr(0),
  startMinute: toNumberOr(0),
  endHour: toNumberOr(1),
  endMinute: toNumberOr(0),
  brightness: toNumberOr(100),
  volume: toNumberOr(100),
  lastModified: toNumberOr(0),
};

/**
 * Parses the settings of a TV app, which the service stores as strings. Never throws: what is missing or
 * unreadable becomes false, NaN or empty.
 */
export function convertServerSettingsObject(settings: StoredTvSettings | null | undefined): TvDeviceSettings {
  const lock = toRecord(settings?.lock);
  return {
    Info: typed<TvDeviceSettings['Info']>(settings?.Info, {}),
    Appearance: toRecord(settings?.Appearance),
    appearance: typed<Appearance>(settings?.appearance, APPEARANCE),
    schedule: toList(settings?.schedule).map((preset) => typed<TvSchedulePreset>(preset, PRESET)),
    lock: {
      isLocked: toFlag(lock.isLocked),
      useLockCode: toFlag(lock.useLockCode),
      lockContent: toFlag(lock.lockContent),
      lockSettings: toFlag(lock.lockSettings),
      lockRemote: toFlag(lock.lockRemote),
      lockCode: readText(lock.lockCode) ?? '',
    },
    downloads: { autoDownload: toFlag(toRecord(settings?.downloads).autoDownload) },
  };
}
