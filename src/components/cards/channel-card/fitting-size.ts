/** Widths in capitals of the bold letters, in parts of their size; no other is wider than `USUAL`. */
const WIDTHS: Partial<Record<string, number>> = { M: 0.9, W: 1, I: 0.3 };
const USUAL = 0.8;
const SMALLEST = 0.5;

const widthOf = (word: string) =>
  [...word.toUpperCase()].reduce((sum, letter) => sum + (WIDTHS[letter] ?? USUAL), 0);

/** The font size, up to `size`, at which no word of a name in capitals is wider than the room: it would be broken. */
export function fittingSize(name: string, size: number, room: number): number {
  const widest = Math.max(...name.trim().split(/\s+/).map(widthOf));
  return Math.max(SMALLEST * size, Math.min(size, room / widest));
}
