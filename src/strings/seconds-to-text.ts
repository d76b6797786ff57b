import { twoDigits } from '@/platform/time-input/two-digits';

/** "01:05", or "01:01:01" from an hour on. */
export function secondsToText(seconds: number): string {
  const whole = Math.floor(seconds);
  const hours = Math.floor(whole / 3600);
  const parts = [Math.floor(whole / 60) % 60, whole % 60];
  return (hours ? [hours, ...parts] : parts).map(twoDigits).join(':');
}
