import type { TvSchedulePreset } from './tv-settings';

const DAY = 24 * 60;
const WEEK = 7 * DAY;

/** The time picker gives some of them as texts. */
const calculateTimeInMinutes = (hour: number | string, minute: number | string) =>
  Number(hour) * 60 + Number(minute);

const startOf = ({ startHour, startMinute }: TvSchedulePreset) =>
  calculateTimeInMinutes(startHour, startMinute);
const endOf = ({ endHour, endMinute }: TvSchedulePreset) => calculateTimeInMinutes(endHour, endMinute);

/** The minutes from one moment of the week to the next time that another comes round. */
const minutesUntil = (from: number, to: number) => (to - from + WEEK) % WEEK;

/** When it runs, in minutes of a week that begins with Sunday. An end before the start is one of the next day. */
const windowsOf = (preset: TvSchedulePreset) =>
  preset.daysOfWeek.map((day) => ({
    start: (day % 7) * DAY + startOf(preset),
    length: (endOf(preset) - startOf(preset) + DAY) % DAY,
  }));

/** Whether it ever runs at the same time as one of the others. */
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

/** Only what is switched on can be in the way. */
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

/** Whether a TV that follows the preset does so at this moment of its own clock. */
export function isPresetRunning(preset: TvSchedulePreset, moment: Date): boolean {
  const now = moment.getDay() * DAY + moment.getHours() * 60 + moment.getMinutes();
  return preset.enabled && windowsOf(preset).some(({ start, length }) => minutesUntil(start, now) < length);
}
