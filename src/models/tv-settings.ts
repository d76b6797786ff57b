import type { AgeRating } from './artwork';

/** A weekly time span with its own settings on a TV app. */
export interface TvSchedulePreset {
  id: string;
  name: string;
  enabled: boolean;
  startHour: number;
  startMinute: number;
  endHour: number;
  endMinute: number;
  /** 1 Monday to 7 Sunday, in the order in which they were chosen. */
  daysOfWeek: number[];
  brightness: number;
  volume: number;
  channels: (number | string)[];
  /** Milliseconds since 1970. */
  lastModified: number;
}

/** Labels of the days, with their numbers in `daysOfWeek`. */
export const SCHEDULE_PRESET_DAYS = [
  { label: 'S', key: 7 },
  { label: 'M', key: 1 },
  { label: 'T', key: 2 },
  { label: 'W', key: 3 },
  { label: 'T', key: 4 },
  { label: 'F', key: 5 },
  { label: 'S', key: 6 },
] as const;

interface KenBurnsParams {
  enabled: boolean;
  speed: number;
  zoom: number;
  zoomEnabled: boolean;
  animateFrom?: string;
}

export type Visibility = 'ON' | 'AUTO_HIDE' | 'OFF';

/** What a TV reports about itself; the app can only change its name. */
interface TvInfo {
  id?: number | string;
  name?: string;
  AppVersion?: string;
  DeviceModel?: string;
  OSVersion?: string;
  Width?: string;
  Height?: string;
}

/** The settings of a TV app after parsing. The service stores every value as a string. */
export interface TvDeviceSettings {
  Info: TvInfo;
  Appearance: Record<string, unknown>;
  appearance: {
    imagePlaybackDuration: number;
    videoPlaybackDuration: number;
    imageKenBurnsParams: KenBurnsParams;
    videoKenBurnsParams: KenBurnsParams;
    kenBurnsDebug: boolean;
    muted: boolean;
    skipSensitiveContent: boolean;
    matting: { enabled: boolean; matSize: number; matColor?: string };
    rotationDegrees: number;
    hideDiscover: boolean;
    logoVisible?: Visibility;
    qrCodeVisible?: Visibility;
    creditsVisible?: Visibility;
    infoMode?: Visibility;
    playbackMode?: 'NONE' | 'SHUFFLE' | 'REPEAT';
    imageResizeMode?: 'fill' | 'fit';
    videoResizeMode?: 'fill' | 'fit';
    ageRestriction?: AgeRating;
  };
  schedule: TvSchedulePreset[];
  lock: {
    isLocked: boolean;
    useLockCode: boolean;
    lockContent: boolean;
    lockSettings: boolean;
    lockRemote: boolean;
    lockCode: string;
  };
  downloads: { autoDownload: boolean };
}

/** The settings of a TV app as the service stores them: every value is a string. */
export interface StoredTvSettings {
  Info: TvInfo;
  Appearance?: Record<string, unknown>;
  appearance?: Record<string, unknown>;
  schedule?: unknown;
  lock?: Record<string, string>;
  downloads?: Record<string, string>;
}
