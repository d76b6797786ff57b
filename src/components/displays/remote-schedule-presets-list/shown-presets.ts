import type { PlayerSchedulePreset } from '@/models/display';

/** Up to five presets are all shown; of more, only those around the running one. */
const ROOM = 5;
const AFTER = 2;

const timeOf = ({ StartHour, StartMinute, EndHour, EndMinute }: PlayerSchedulePreset) =>
  `${StartHour}${StartMinute}${EndHour}${EndMinute}`;

/** The enabled presets by time of day; `hidden` counts those left out. */
export function getShownPresets(
  presets: PlayerSchedulePreset[],
  running: PlayerSchedulePreset | null,
): { shown: PlayerSchedulePreset[]; hidden: number } {
  const enabled = presets
    .filter(({ IsChecked }) => IsChecked === true)
    .sort((a, b) => timeOf(a).localeCompare(timeOf(b)));
  if (enabled.length <= ROOM) return { shown: enabled, hidden: 0 };
  const place = running ? enabled.indexOf(running) : -1;
  const shown = enabled.slice(Math.max(0, place - 1), place + AFTER + 1);
  return { shown, hidden: enabled.length - shown.length };
}
