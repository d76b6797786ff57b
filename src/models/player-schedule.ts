import { serviceNow } from '@/platform/service-clock';

import type { PlayerDeviceSettings, PlayerSchedulePreset } from './player-settings';

export const formatScheduleTime = (hour: number | string, minute: number | string) =>
  [hour, minute].map((part) => String(part).padStart(2, '0')).join(':');

/** Presets store local clock times as if they were UTC. */
export function readMinuteOfDay(moment: string) {
  const date = new Date(moment);
  return date.getUTCHours() * 60 + date.getUTCMinutes();
}

type TimeZone = PlayerDeviceSettings['DateAndTime']['TimeZone'];

/** The minute of the day on a player: in its own time zone if one is set, else by the phone's clock as people see it. */
function readPlayerClock({ IsChecked, Offset }: Partial<TimeZone> = {}) {
  const ahead = IsChecked && Offset ? -Date.parse(`1970-01-01T00:00${Offset}`) : NaN;
  const clock = new Date();
  if (Number.isNaN(ahead)) return clock.getHours() * 60 + clock.getMinutes();
  return readMinuteOfDay(new Date(serviceNow() + ahead).toISOString());
}

/** The preset that is active on an older player now; its first and last minute are excluded. */
export function getCurrentSchedulePreset(
  presets: PlayerSchedulePreset[] | null | undefined,
  timeZone?: Partial<TimeZone>,
): PlayerSchedulePreset | null {
  const now = readPlayerClock(timeZone);
  const isRunning = ({ IsChecked, StartTime, EndTime }: PlayerSchedulePreset) => {
    const start = readMinuteOfDay(StartTime);
    const end = readMinuteOfDay(EndTime);
    const isOverMidnight = end < start;
    return IsChecked === true && (isOverMidnight ? now > start || now < end : now > start && now < end);
  };
  return presets?.find(isRunning) ?? null;
}

export interface VolumeConfig {
  /** 0 to 100. */
  Volume: number;
  VolumeMute: boolean;
  /** Whether the app can set the volume. */
  OnlineControlEnabled: boolean;
  /** An active preset sets the volume, so it can't be changed by hand. */
  blockedBySchedule?: true;
}

/** The volume of an older player while it follows this preset, or none; empty without its settings. */
export function getVolumeConfig(
  settings: PlayerDeviceSettings | null | undefined,
  preset: PlayerSchedulePreset | null,
): Partial<VolumeConfig> {
  // Players that were never set up leave out sections.
  if (!settings?.Appearance) return {};
  const { Appearance } = settings;
  const OnlineControlEnabled = Appearance.VolumeIsChecked === true;
  if (!preset) {
    const { Volume, VolumeMute } = Appearance;
    return { Volume: Volume === undefined ? undefined : Number(Volume), VolumeMute, OnlineControlEnabled };
  }
  const Volume = Number(preset.Volume);
  return { Volume, VolumeMute: Volume === 0, OnlineControlEnabled, blockedBySchedule: true };
}
