/*
 * Writes dates and times as fixed-width texts in the device's time zone; `today` reads the clock
 * at each call.
 */
import { twoDigits } from '@/platform/time-input/two-digits';

/** 05/03/2024 */
export const getFormattedDate = (date: Date) =>
  [twoDigits(date.getDate()), twoDigits(date.getMonth() + 1), date.getFullYear()].join('/');

/** 09:07 */
export const getFormattedTime = (date: Date) =>
  [twoDigits(date.getHours()), twoDigits(date.getMinutes())].join(':');

export const today = () => getFormattedDate(new Date());
