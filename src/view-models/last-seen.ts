/*
 * Builds the last-contact text from translated words and month names, while the order of its parts
 * is fixed here.
 */
import { serviceNow } from '@/platform/service-clock';
import { twoDigits } from '@/platform/time-input/two-digits';
import { translate } from '@/strings/translate';

/** In local time: "Last Seen at 09:05" today, else "Last Seen: Sept 03, 2023 21:40". */
export function getLastSeenText(lastContact: Date | undefined): string | undefined {
  if (!lastContact) return undefined;
  const { lastSeen, at } = translate('screens.remote.statuses');
  const time = `${twoDigits(lastContact.getHours())}:${twoDigits(lastContact.getMinutes())}`;
  // The date string includes the year, so neither 23:59 yesterday nor the same day last year
  // counts as today.
  const today = new Date(serviceNow()).toDateString();
  if (lastContact.toDateString() === today) return `${lastSeen} ${at} ${time}`;
  // Months count from 0, so 8 picks "Sept".
  const month = translate('screens.remote.months')[lastContact.getMonth() as 0];
  return `${lastSeen}: ${month} ${twoDigits(lastContact.getDate())}, ${lastContact.getFullYear()} ${time}`;
}
