import isEqual from 'fast-deep-equal';

import { readMinuteOfDay } from './player-schedule';
import type { PlayerSchedulePreset } from './player-settings';

type Times = Pick<PlayerSchedulePreset, 'StartTime' | 'EndTime'>;

const DAY = 24 * 60;

const isWithin = (start: number, end: number, otherStart: number, otherEnd: number) =>
  start <= otherEnd && otherStart <= end;

/** Whether two presets overlap. Touching ones do; ones with unreadable times don't. */
export function isOverlapping(one: Times, other: Times): boolean {
  const times = [one.StartTime, one.EndTime, other.StartTime, other.EndTime].map(readMinuteOfDay);
  if (times.some(Number.isNaN)) return false;
  const [start, end, otherStart, otherEnd] = times;
  const isOverMidnight = end < start;
  const isOtherOverMidnight = otherEnd < otherStart;
  return (
    isWithin(
      start,
      isOverMidnight ? end + DAY : end,
      otherStart,
      isOtherOverMidnight ? otherEnd + DAY : otherEnd,
    ) ||
    // A preset that runs over midnight also covers the morning.
    (isOtherOverMidnight && start <= otherEnd) ||
    (isOverMidnight && otherStart <= end)
  );
}

/** Whether these times overlap no enabled preset. */
const isTimeAvail = (presets: PlayerSchedulePreset[], times: Times) =>
  !presets.some((preset) => preset.IsChecked === true && isOverlapping(times, preset));

/** Whether the preset at this index may be enabled. */
export const canRun = (presets: PlayerSchedulePreset[], place: number) =>
  isTimeAvail(
    presets.filter((_, index) => index !== place),
    presets[place],
  );

/** Presets store local clock times as if they were UTC. */
export const toMoment = (hour: string, minute: string) => `1970-01-01T${hour}:${minute}:00.000Z`;

/** Adds a preset, disabled if it would overlap another. */
export function addPreset(presets: PlayerSchedulePreset[]): PlayerSchedulePreset[] {
  const times = { StartTime: toMoment('00', '00'), EndTime: toMoment('01', '00') };
  return [
    ...presets,
    {
      // Copies fields that the app doesn't know.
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

/** The channel of a preset, which only plays while `ChannelsAreChecked` is true. */
export const getPresetChannel = ({ Channels }: PlayerSchedulePreset): number | undefined =>
  Channels?.length ? Number(Channels[0]) : undefined;

/** Turns the channel of a preset on or off; a preset without a channel gets `first`. */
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

/**
 * Index of the preset that was opened in an editor; -1 when it is gone. Presets have no id, and the list can
 * change while the editor is open.
 */
export function findPreset(
  presets: PlayerSchedulePreset[],
  opened: PlayerSchedulePreset,
  place: number,
): number {
  if (isEqual(presets[place], opened)) return place;
  const same = presets.findIndex((preset) => isEqual(preset, opened));
  return same >= 0 ? same : presets.findIndex(({ Name }) => Name === opened.Name);
}
