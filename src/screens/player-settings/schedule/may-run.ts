import type { PlayerSchedulePreset } from '@/models/display';
import { canRun } from '@/models/player-preset';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

/** Whether the preset at this index may be enabled. If it overlaps another, a toast says so. */
export function mayRun(presets: PlayerSchedulePreset[], place: number): boolean {
  const isFree = canRun(presets, place);
  if (!isFree) showShortToast(translate('alerts').presetOverlapped);
  return isFree;
}
