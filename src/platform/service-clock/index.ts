/** The service's time: a phone's own clock can be minutes wrong. */

/** How far this device's clock is ahead of the service's, in milliseconds. */
let lead = 0;

/** The `Date` header counts whole seconds, so the time that it names lasts this long. */
const RESOLUTION = 1000;

/**
 * Learns from the `Date` header of a reply that has just come. It was written at any time since `sentAt`, when the
 * request left: the known lead is kept if it fits that, and otherwise moved only as far as needed, so that a slow reply
 * changes nothing.
 */
export function noteServiceTime(date: string | null, sentAt: number) {
  const told = Date.parse(date ?? '');
  if (Number.isNaN(told)) return;
  const least = sentAt - told - RESOLUTION;
  const most = Date.now() - told;
  lead = Math.min(Math.max(lead, least), most);
}

export const serviceNow = () => Date.now() - lead;
