import { twoDigits } from '@/platform/time-input/two-digits';

/** For example "02:05"; hours are omitted. */
export const getAudioTimeString = (seconds: number): string =>
  `${twoDigits(Math.floor((seconds % 3600) / 60))}:${twoDigits(Math.floor(seconds % 60))}`;
