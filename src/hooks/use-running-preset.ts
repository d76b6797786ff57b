import { useSyncExternalStore } from 'react';

import type { PlayerSchedulePreset } from '@/models/display';
import { getCurrentSchedulePreset } from '@/models/player-schedule';

const MOMENT = 5000;

function everyMoment(look: () => void) {
  const timer = setInterval(look, MOMENT);
  return () => clearInterval(timer);
}

/** The preset that an older player follows now. Time alone changes that, so the clock is followed. */
export const useRunningPreset = (presets: PlayerSchedulePreset[] | undefined) =>
  useSyncExternalStore(everyMoment, () => getCurrentSchedulePreset(presets));
