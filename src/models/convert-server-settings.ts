import type { StoredTvSettings, TvDeviceSettings, TvSchedulePreset } from './tv-settings';

type Stored = Record<string, unknown>;

const isRecord = (value: unknown): value is Stored => typeof value === 'object' && value !== null;
const toRecord = (value: unknown): Stored => (isRecord(value) ? value : {});
const toList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const toFlag = (value: unknown) => value === 'true';

type Read = (value: unknown) => unknown;

/** Converts the keys that have a rule; others stay as stored. */
function typed(value: unknown, rules: Record<string, Read>): Stored {
  const record = toRecord(value);
  const read = Object.entries(rules).map(([key, rule]) => [key, rule(record[key])]);
  return { ...record, ...Object.fromEntries(read) };
}

const MOVEMENT = { enabled: toFlag, speed: Number, zoom: Number, zoomEnabled: toFlag };

const APPEARANCE = {
  imagePlaybackDuration: Number,
  videoPlaybackDuration: Number,
  imageKenBurnsParams: (value: unknown) => typed(value, MOVEMENT),
  videoKenBurnsParams: (value: unknown) => typed(value, MOVEMENT),
  kenBurnsDebug: toFlag,
  muted: toFlag,
  skipSensitiveContent: toFlag,
  matting: (value: unknown) => typed(value, { enabled: toFlag, matSize: Number }),
  rotationDegrees: Number,
  hideDiscover: toFlag,
};

const PRESET = {
  channels: (value: unknown) => [...toList(value)],
  daysOfWeek: (value: unknown) => toList(value).map(Number),
  enabled: toFlag,
  startHour: Number,
  startMinute: Number,
  endHour: Number,
  endMinute: Number,
  brightness: Number,
  volume: Number,
  lastModified: Number,
};

/**
 * Parses the settings of a TV app, which the service stores as strings. Never throws: what is missing or
 * unreadable becomes false, NaN or empty.
 */
export function convertServerSettingsObject(settings: StoredTvSettings | null | undefined): TvDeviceSettings {
  const lock = toRecord(settings?.lock);
  return {
    Info: settings?.Info ?? {},
    Appearance: settings?.Appearance ?? {},
    appearance: typed(settings?.appearance, APPEARANCE) as unknown as TvDeviceSettings['appearance'],
    schedule: toList(settings?.schedule).map(
      (preset) => typed(preset, PRESET) as unknown as TvSchedulePreset,
    ),
    lock: {
      isLocked: toFlag(lock.isLocked),
      useLockCode: toFlag(lock.useLockCode),
      lockContent: toFlag(lock.lockContent),
      lockSettings: toFlag(lock.lockSettings),
      lockRemote: toFlag(lock.lockRemote),
      lockCode: lock.lockCode ? String(lock.lockCode) : '',
    },
    downloads: { autoDownload: toFlag(toRecord(settings?.downloads).autoDownload) },
  };
}
