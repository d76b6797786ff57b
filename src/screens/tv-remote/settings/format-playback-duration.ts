/*
 * Turns a number of seconds into words, leaving out parts that are zero.
 */
import { translate } from '@/strings/translate';

/** "1 hour 2 minutes", "1 minute 30 seconds"; seconds are left out if there are hours. */
export function formatPlaybackDuration(duration: number): string {
  const time = translate('time');
  const part = (count: number, one: string, many: string) =>
    count ? `${count} ${count === 1 ? one : many}` : '';
  // For 3725 this gives 1 hour; the remaining 125 seconds give 2 minutes.
  const hours = part(Math.floor(duration / 3600), time.hour, time.hours);
  const minutes = part(Math.floor((duration % 3600) / 60), time.minute, time.minutes);
  const seconds = part(Math.floor(duration % 60), time.second, time.seconds);
  // A duration from 0 to just under 1 has no parts and gives an empty string.
  return (hours ? [hours, minutes] : [minutes, seconds]).filter(Boolean).join(' ');
}
