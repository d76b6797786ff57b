import type { PlayerSchedulePreset } from '@/models/display';
import { getCurrentSchedulePreset } from '@/models/player-schedule';

import { useOverTime } from './use-over-time';

/** The preset that an older player follows now. */
export const useRunningPreset = (presets: PlayerSchedulePreset[] | undefined) =>
  useOverTime(() => getCurrentSchedulePreset(presets));
