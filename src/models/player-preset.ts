import isEqual from 'fast-deep-equal';

import { readMinuteOfDay } from './player-schedule';
import type { PlayerSchedulePreset } from './player-settings';

type Times = Pick<PlayerSchedulePreset, 'StartTime' | 'EndTime'>;

const DAY = 24 * 60;

const isWithin = (start: number, end: number, otherStart: number, otherEnd: number) =>
  start <= otherEnd && otherStart <= end;

/** Whether two presets are in each other's way; those that touch are. Times that can't be read never are. */
export function isOverlapping(one: Times, other: Times): boolean {
  const [start, end, otherStart, otherEnd] = [one.StartTime, one.EndTime, other.StartTime, other.EndTime].map(
    readMinuteOfDay,
  );
  const isOverMidnight = end < start;
  const isOtherOverMidnight = otherEnd < otherStart;
  return (
    isWithin(
      start,
      isOverMidnight ? end + DAY : end,
      otherStart,
      isOtherOverMidnight ? otherEnd + DAY : otherEnd,
    ) ||
    // What runs over midnight has a part in the morning, too.
    (isOtherOverMidnight && start <= otherEnd) ||
    (isOverMidnight && otherStart <= end)
  );
}

/** Whether no preset that is switched on is in the way. */
const isTimeAvail = (presets: PlayerSchedulePreset[], times: Times) =>
  !presets.some((preset) => preset.IsChecked === true && isOverlapping(times, preset));

/** Whether the preset at this place may be switched on. */
export const canRun = (presets: PlayerSchedulePreset[], place: number) =>
  isTimeAvail(
    presets.filter((_, index) => index !== place),
    presets[place],
  );

/** The clock time that a preset means is written as if the clock showed UTC. */
export const toMoment = (hour: string, minute: string) => `1970-01-01T${hour}:${minute}:00.000Z`;

/** With one preset more. It is off where it would be in the way. */
export function addPreset(presets: PlayerSchedulePreset[]): PlayerSchedulePreset[] {
  const times = { StartTime: toMoment('00', '00'), EndTime: toMoment('01', '00') };
  return [
    ...presets,
    {
      // Players may know more of a preset than the app does.
      ...presets[0],
      ...times,
      Name: `Schedule${presets.length + 1}`,
      IsChecked: isTimeAvail(presets, times),
      StartHour: '00',
      StartMinute: '00',
      EndHour: '01',
      EndMinute: '00',
      Brightness: 100,
      Volume: 100,
      HdmiOff: false,
      ChannelsAreChecked: false,
      Channels: [],
    },
  ];
}

/** The channel that a preset names; it plays that only while it is told to. */
export const getPresetChannel = ({ Channels }: PlayerSchedulePreset): number | undefined =>
  Channels?.length ? Number(Channels[0]) : undefined;

/** Turns the channel of a preset on or off; without one it begins with the `first` that there is. */
export function toggleChannel(
  preset: PlayerSchedulePreset,
  first: number | undefined,
): Partial<PlayerSchedulePreset> {
  const isOn = preset.ChannelsAreChecked;
  const hasChannel = getPresetChannel(preset) !== undefined;
  if (isOn && hasChannel) return { ChannelsAreChecked: false, HdmiOff: false, Channels: [] };
  if (isOn || hasChannel) return { ChannelsAreChecked: !isOn, HdmiOff: false };
  return first === undefined ? {} : { ChannelsAreChecked: true, HdmiOff: false, Channels: [first] };
}

/** Presets have no id, and lists change under an open editor. Gives the place of the opened one; -1 once it has gone. */
export function findPreset(
  presets: PlayerSchedulePreset[],
  opened: PlayerSchedulePreset,
  place: number,
): number {
  if (isEqual(presets[place], opened)) return place;
  const same = presets.findIndex((preset) => isEqual(preset, opened));
  return same >= 0 ? same : presets.findIndex(({ Name }) => Name === opened.Name);
}
