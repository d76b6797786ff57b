import type { TvSchedulePreset } from '@/models/display';
import { mergeEdits } from '@/models/merge-edits';
import {
  havePresetsOverlapInTime,
  havePresetsWithMissingDays,
  havePresetsWithZeroDuration,
} from '@/models/tv-schedule';
import { createRandomId } from '@/platform/random-id';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';

function findFault(presets: TvSchedulePreset[], id: string): string | undefined {
  const { presetHasntDay, presetHasZeroDuration, presetOverlapped, oopsSomethingWrong } = translate('alerts');
  const preset = presets.find((each) => each.id === id);
  // Deleted elsewhere while its page was open.
  if (!preset) return oopsSomethingWrong;
  if (havePresetsWithMissingDays(presets)) return presetHasntDay;
  if (havePresetsWithZeroDuration(presets)) return presetHasZeroDuration;
  return havePresetsOverlapInTime(preset, presets) ? presetOverlapped : undefined;
}

/** Whether the presets can be saved after a change of this one. If not, a toast says why. */
export function isPresetForSaveValid(presets: TvSchedulePreset[], id: string): boolean {
  const fault = findFault(presets, id);
  if (fault) showShortToast(fault);
  return !fault;
}

/** Returns an edit that adds a preset to the TV's latest list, disabled if it would overlap another. */
export function addingPreset() {
  const id = createRandomId();
  const lastModified = Date.now();
  return (presets: TvSchedulePreset[]): TvSchedulePreset[] => {
    const { defaultPreset } = translate('appleTVRemote').settingsScreen.schedulePresets;
    const preset: TvSchedulePreset = {
      channels: [],
      enabled: true,
      startHour: 0,
      startMinute: 0,
      endHour: 1,
      endMinute: 0,
      brightness: 100,
      volume: 100,
      daysOfWeek: [7, 1, 2, 3, 4, 5, 6],
      name: `${defaultPreset}${presets.length + 1}`,
      id,
      lastModified,
    };
    return [...presets, { ...preset, enabled: !havePresetsOverlapInTime(preset, presets) }];
  };
}

/**
 * Returns an edit of one preset in the TV's latest list; a preset deleted meanwhile stays deleted. With `opened`, the
 * preset as it was before editing, only the fields that differ from it are written.
 */
export function changingPreset(id: string, edited: Partial<TvSchedulePreset>, opened?: TvSchedulePreset) {
  const lastModified = Date.now();
  return (presets: TvSchedulePreset[]) =>
    presets.map((preset) => {
      if (preset.id !== id) return preset;
      const before = opened ?? preset;
      return { ...mergeEdits({ ...before, ...edited }, before, preset), lastModified };
    });
}
