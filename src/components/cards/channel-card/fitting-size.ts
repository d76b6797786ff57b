/** Widths of the bold capitals, as fractions of the font size; `USUAL` is the upper bound for all others. */
const WIDTHS: Partial<Record<string, number>> = { M: 0.9, W: 1, I: 0.3 };
const USUAL = 0.8;
const SMALLEST = 0.5;

const widthOf = (word: string) =>
  [...word.toUpperCase()].reduce((sum, letter) => sum + (WIDTHS[letter] ?? USUAL), 0);

/** The largest font size up to `size` at which no word of a name in capitals has to be broken to fit into `room`. */
export function fittingSize(name: string, size: number, room: number): number {
  const widest = Math.max(...name.trim().split(/\s+/).map(widthOf));
  return Math.max(SMALLEST * size, Math.min(size, room / widest));
}
