/** "1 hour 1 min 30 sec"; parts that are 0 are omitted. */
export function secondsToWords(seconds: number): string {
  const whole = Math.round(seconds);
  const parts = [
    [Math.floor(whole / 3600), 'hour'],
    [Math.floor(whole / 60) % 60, 'min'],
    [whole % 60, 'sec'],
  ] as const;
  return parts
    .filter(([count]) => count)
    .map(([count, unit]) => `${count} ${unit}`)
    .join(' ');
}
