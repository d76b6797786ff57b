import type { PlayerDeviceSettings, PlayerSchedulePreset } from './player-settings';

export const formatScheduleTime = (hour: number | string, minute: number | string) =>
  [hour, minute].map((part) => String(part).padStart(2, '0')).join(':');

/** The clock time that a preset means stands in its moment as if the clock showed UTC. */
export function readMinuteOfDay(moment: string) {
  const date = new Date(moment);
  return date.getUTCHours() * 60 + date.getUTCMinutes();
}

/** The preset that an older player follows now. Its first and its last minute don't count. */
export function getCurrentSchedulePreset(
  presets: PlayerSchedulePreset[] | null | undefined,
): PlayerSchedulePreset | null {
  const clock = new Date();
  const now = clock.getHours() * 60 + clock.getMinutes();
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
  /** The volume can be set from here. */
  OnlineControlEnabled: boolean;
  /** A running preset sets the volume, so nobody else can. */
  blockedBySchedule?: true;
}

/** The volume of an older player as it is now; nothing without its settings. */
export function getVolumeConfig(settings: PlayerDeviceSettings | null | undefined): Partial<VolumeConfig> {
  // A player that has never been set up may report less than the whole record.
  if (!settings?.Appearance) return {};
  const { Appearance, Schedule } = settings;
  const OnlineControlEnabled = Appearance.VolumeIsChecked === true;
  const preset = getCurrentSchedulePreset(Schedule);
  if (!preset) {
    const { Volume, VolumeMute } = Appearance;
    return { Volume: Number(Volume), VolumeMute, OnlineControlEnabled };
  }
  const Volume = Number(preset.Volume);
  return { Volume, VolumeMute: Volume === 0, OnlineControlEnabled, blockedBySchedule: true };
}
