import type { PlayerDeviceSettings } from '@/models/display';
import { getCurrentSchedulePreset } from '@/models/player-schedule';

import { useOverTime } from './use-over-time';

/** The preset that an older player with these settings follows now. */
export const useRunningPreset = (settings: PlayerDeviceSettings | undefined) =>
  useOverTime(() => getCurrentSchedulePreset(settings?.Schedule, settings?.DateAndTime?.TimeZone));
