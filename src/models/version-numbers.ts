/** "v1.14.11(3)" becomes "1.14.11.3". */
export const parseVersion = (text: string) => text.replace('v', '').replace('(', '.').replace(')', '');

/**
 * 1 when the first is the newer, -1 when the second is, else 0. Parts that only one of them has don't count:
 * 1.2 equals 1.2.9.
 */
export function compareVersionNumbers(first: string, second: string): 1 | 0 | -1 {
  const others = second.split('.').map(Number);
  const differences = first.split('.').map((part, index) => Number(part) - others[index]);
  const difference = differences.find((each) => each > 0 || each < 0) ?? 0;
  return Math.sign(difference) as 1 | 0 | -1;
}
