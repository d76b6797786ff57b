import type { AgeRating } from './artwork';

/** A time of the week in which a TV app follows its own rules. */
export interface TvSchedulePreset {
  id: string;
  name: string;
  enabled: boolean;
  startHour: number;
  startMinute: number;
  endHour: number;
  endMinute: number;
  /** 1 Monday to 7 Sunday, in the order of their choosing. */
  daysOfWeek: number[];
  brightness: number;
  volume: number;
  channels: (number | string)[];
  /** Milliseconds since 1970. */
  lastModified: number;
}

/** The days of a preset as people read them, with the numbers that its list holds. */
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

/** Who a TV is; the app sets nothing but its name. */
interface TvInfo {
  id?: number | string;
  name?: string;
  AppVersion?: string;
  DeviceModel?: string;
  OSVersion?: string;
  Width?: string;
  Height?: string;
}

/** The settings of a TV app as the app works with them. The service keeps every value in them as text. */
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

/** The settings of a TV app as the service keeps them: every leaf is a text. */
export interface StoredTvSettings {
  Info: TvInfo;
  Appearance?: Record<string, unknown>;
  appearance?: Record<string, unknown>;
  schedule?: unknown;
  lock?: Record<string, string>;
  downloads?: Record<string, string>;
}
