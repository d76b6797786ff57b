/** Parses typed and pasted numbers, also with the digits and separators of other scripts. */

/** The zeros of the scripts that phones have number keys for: Arabic, Persian, Hindi, and full-width ones. */
const ZEROS = [0x660, 0x6f0, 0x966, 0xff10];
const FOREIGN_DIGITS = /[\u0660-\u0669\u06f0-\u06f9\u0966-\u096f\uff10-\uff19]/g;

/** For codes, which may have letters and signs, too. */
export const toLatinDigits = (text: string) =>
  text.replace(FOREIGN_DIGITS, (digit) => {
    const code = digit.charCodeAt(0);
    return String(code - ZEROS.findLast((zero) => zero <= code)!);
  });

export const toDigits = (text: string) => toLatinDigits(text).replace(/\D/g, '');

/** Digits with optional thousands separators, then decimals: "1,200.50", "1.200,50", "1,20,000" and "12.5". */
const AMOUNT = /^([1-9]\d{0,2}(?:,\d{2,3})*,\d{3}|[1-9]\d{0,2}(?:\.\d{3})+|\d*)([.,]\d*)?$/;

/** The whole part of a typed amount; undefined when the text isn't an amount. */
export function readWholeNumber(text: string): { number: string; hasFraction: boolean } | undefined {
  const plain = toLatinDigits(text)
    .replace(/[\s'’]/g, '')
    .replace(/[٫．]/g, '.')
    .replace(/[٬，]/g, ',');
  const [, whole, fraction] = AMOUNT.exec(plain) ?? [];
  return whole === undefined
    ? undefined
    : { number: whole.replace(/\D/g, ''), hasFraction: fraction !== undefined };
}
