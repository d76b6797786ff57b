import type { QueueChannel } from '@/store/video-player';

/** What a TV plays by the clock. */
export interface QueueSchedule {
  /** The channels that its presets name. */
  channels: QueueChannel['id'][];
  /** The one whose hours are now. */
  current?: QueueChannel['id'] | null;
}

/** While one channel has its hours, no other can be switched to. */
export const isLocked = (schedule: QueueSchedule | undefined, channel: QueueChannel | null) =>
  Boolean(schedule?.current) && schedule?.current !== channel?.id;

/** What the presets name stays in the queue. */
export const isRemovable = (schedule: QueueSchedule | undefined, channel: QueueChannel | null) =>
  !channel || !schedule?.channels.includes(channel.id);

/** The clock on a work: its channel plays by the clock, or has to wait for another one that does. */
export function clockOf(schedule: QueueSchedule | undefined, channel: QueueChannel | null) {
  if (!schedule?.current) return isRemovable(schedule, channel) ? undefined : 'clock-1-';
  return isLocked(schedule, channel) ? 'clock-1-off' : 'clock-1-';
}
