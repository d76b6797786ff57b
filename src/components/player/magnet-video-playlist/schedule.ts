import type { QueueChannel } from '@/models/queue';

/** A TV's schedule, as far as the queue needs it. */
export interface QueueSchedule {
  /** Channels used by the schedule's presets. */
  channels: QueueChannel['id'][];
  /** The channel scheduled for now. */
  current?: QueueChannel['id'] | null;
}

/** While a scheduled channel plays, no other can be started. */
export const isLocked = (schedule: QueueSchedule | undefined, channel: QueueChannel | null) =>
  Boolean(schedule?.current) && schedule?.current !== channel?.id;

/** Channels used by presets can't be removed from the queue. */
export const isRemovable = (schedule: QueueSchedule | undefined, channel: QueueChannel | null) =>
  !channel || !schedule?.channels.includes(channel.id);

/** Clock icon of a work: its channel is scheduled, or (`off`) locked while another one plays. */
export function clockOf(schedule: QueueSchedule | undefined, channel: QueueChannel | null) {
  if (!schedule?.current) return isRemovable(schedule, channel) ? undefined : 'clock-1-';
  return isLocked(schedule, channel) ? 'clock-1-off' : 'clock-1-';
}
