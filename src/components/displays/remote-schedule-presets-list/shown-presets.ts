import type { PlayerSchedulePreset } from '@/models/display';

/** As many have room; of more, only those around the running one show. */
const ROOM = 5;
const AFTER = 2;

const timeOf = ({ StartHour, StartMinute, EndHour, EndMinute }: PlayerSchedulePreset) =>
  `${StartHour}${StartMinute}${EndHour}${EndMinute}`;

/** The presets that are switched on, in the order of the day; `hidden` of them found no room. */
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
