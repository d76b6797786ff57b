/** When a display was last heard of: "YYYY-MM-DD HH:MM:SS" on a clock that shows UTC. */
export function parseToUTCDate(text: string | null | undefined): Date | undefined {
  if (!text) return undefined;
  const [year, month, day, hours = 0, minutes = 0, seconds = 0] = text.split(/[- :]/).map(Number);
  return new Date(Date.UTC(year, month - 1, day, hours, minutes, seconds));
}
