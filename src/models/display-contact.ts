/** When a display was last heard of: "YYYY-MM-DD HH:MM:SS" on a clock that shows UTC, or read already. */
export function parseToUTCDate(text: Date | string | null | undefined): Date | undefined {
  if (text instanceof Date) return text;
  // Some displays report it in a way of their own.
  if (typeof text !== 'string' || !text) return undefined;
  const [year, month, day, hours = 0, minutes = 0, seconds = 0] = text.split(/[- :]/).map(Number);
  return new Date(Date.UTC(year, month - 1, day, hours, minutes, seconds));
}

/**
 * How sure it is that an older player listens: 1 connected, 2 and 3 connecting (3 with a warning), 4 no
 * communication. The store's 0 says that nobody has judged yet.
 */
export type ConnectionStage = 1 | 2 | 3 | 4;

/** In seconds since the last contact. */
const STAGE_ENDS = [60, 120, 300];

export function getConnectionStage(lastContact: Date | undefined): ConnectionStage {
  if (!lastContact) return 4;
  const age = (Date.now() - lastContact.getTime()) / 1000;
  const stage = STAGE_ENDS.findIndex((end) => age < end);
  return (stage < 0 ? 4 : stage + 1) as ConnectionStage;
}
