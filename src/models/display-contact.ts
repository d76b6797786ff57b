import { serviceNow } from '@/platform/service-clock';

/** Parses the time of a display's last contact, "YYYY-MM-DD HH:MM:SS" in UTC. Dates are returned as they are. */
export function parseToUTCDate(text: Date | string | null | undefined): Date | undefined {
  if (text instanceof Date) return text;
  // Some displays report it in another type.
  if (typeof text !== 'string' || !text) return undefined;
  const [year, month, day, hours = 0, minutes = 0, seconds = 0] = text.split(/[- :]/).map(Number);
  const moment = new Date(Date.UTC(year, month - 1, day, hours, minutes, seconds));
  return Number.isNaN(moment.getTime()) ? undefined : moment;
}

/**
 * Connection of an older player, judged by its last contact: 1 connected, 2 and 3 connecting (3 with a
 * warning), 4 no communication. The store holds 0 until the first check.
 */
export type ConnectionStage = 1 | 2 | 3 | 4;

/** Upper limits of stages 1 to 3, in seconds since the last contact. */
const STAGE_ENDS = [60, 120, 300];

export function getConnectionStage(lastContact: Date | undefined): ConnectionStage {
  if (!lastContact) return 4;
  const age = (serviceNow() - lastContact.getTime()) / 1000;
  const stage = STAGE_ENDS.findIndex((end) => age < end);
  return (stage < 0 ? 4 : stage + 1) as ConnectionStage;
}
