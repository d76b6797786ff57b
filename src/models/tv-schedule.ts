import type { TvSchedulePreset } from './tv-settings';

const DAY = 24 * 60;
const WEEK = 7 * DAY;

/** The time picker returns some of these as strings. */
const calculateTimeInMinutes = (hour: number | string, minute: number | string) =>
  Number(hour) * 60 + Number(minute);

const startOf = ({ startHour, startMinute }: TvSchedulePreset) =>
  calculateTimeInMinutes(startHour, startMinute);
const endOf = ({ endHour, endMinute }: TvSchedulePreset) => calculateTimeInMinutes(endHour, endMinute);

/** Minutes from one time of the week until the next occurrence of the other. */
const minutesUntil = (from: number, to: number) => (to - from + WEEK) % WEEK;

/** The preset's time spans, in minutes since the start of Sunday. An end before the start is on the next day. */
const windowsOf = (preset: TvSchedulePreset) =>
  preset.daysOfWeek.map((day) => ({
    start: (day % 7) * DAY + startOf(preset),
    length: (endOf(preset) - startOf(preset) + DAY) % DAY,
  }));

/** Whether the preset overlaps one of the others. */
function isScheduleOverlap(preset: TvSchedulePreset, others: TvSchedulePreset[]): boolean {
  const taken = others.flatMap(windowsOf);
  return windowsOf(preset).some((own) =>
    taken.some(
      (other) =>
        minutesUntil(own.start, other.start) < own.length ||
        minutesUntil(other.start, own.start) < other.length,
    ),
  );
}

/** Only enabled presets can overlap. */
export const havePresetsOverlapInTime = (preset: TvSchedulePreset, presets: TvSchedulePreset[]) =>
  preset.enabled &&
  isScheduleOverlap(
    preset,
    presets.filter(({ id, enabled }) => enabled && id !== preset.id),
  );

export const havePresetsWithMissingDays = (presets: TvSchedulePreset[]) =>
  presets.some(({ daysOfWeek }) => !daysOfWeek?.length);

export const havePresetsWithZeroDuration = (presets: TvSchedulePreset[]) =>
  presets.some((preset) => startOf(preset) === endOf(preset));

/** Whether the preset is active at this local time of the TV. */
export function isPresetRunning(preset: TvSchedulePreset, moment: Date): boolean {
  const now = moment.getDay() * DAY + moment.getHours() * 60 + moment.getMinutes();
  return preset.enabled && windowsOf(preset).some(({ start, length }) => minutesUntil(start, now) < length);
}
