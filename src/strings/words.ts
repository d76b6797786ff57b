/** Replaces placeholders: `fillIn(text, { name: "Ada" })` puts "Ada" for "{{name}}" or "{name}". */
export const fillIn = (text: string, values: Record<string, string | number>): string =>
  text.replace(/\{+(\w+)\}+/g, (place, name: string) => String(values[name] ?? place));

/**
 * For comparisons: without case, accents and apostrophes. Names of files from a Mac have each accent as a letter of its
 * own, Greek capitals have none, and iPhones type curly apostrophes.
 */
export function toPlain(text: string): string {
  const spelt = text.normalize('NFKD');
  const letters = spelt.replace(/['‘’\u0300-\u036f]/g, '');
  // An apostrophe alone stays: a search for nothing finds everything.
  const compared = letters.trim() ? letters : spelt;
  // Some letters have two small forms ("σ" and "ς", "i" and "ı"), others two capital ones ("ẞ" and "SS").
  return compared.toLowerCase().toUpperCase();
}

/** Whether the text contains the part, ignoring case, accents, and the space that keyboards add after a word. */
export function containString(text: string, part: string): boolean {
  return toPlain(text).includes(toPlain(part.trim()));
}

/** Returns anything but text unchanged. */
export function capitalizeFirstLetter<Value>(value: Value): Value | string {
  return typeof value === 'string' ? value.charAt(0).toUpperCase() + value.slice(1) : value;
}

/** Joins the parts that exist: works can lack their artist's name. */
export const listed = (...parts: (string | null | undefined)[]): string => parts.filter(Boolean).join(', ');

/** "Night Garden by Ada Brush", or either alone. */
export const signed = (work: string, name: string | null | undefined): string =>
  [work, name && `by ${name}`].filter(Boolean).join(' ');

/** Adds the "#", unless the keyword has one. */
export const toHashtag = (keyword: string): string => `#${keyword.replace(/^#+/, '')}`;

let segmenter: Intl.Segmenter | undefined;

/** The visible characters: an emoji can consist of several code units, and must not be cut. */
export function toSigns(text: string): string[] {
  // Phones lack `Intl.Segmenter`: there an emoji of several people can be split into single ones.
  if (typeof Intl.Segmenter !== 'function') return Array.from(text);
  segmenter ??= new Intl.Segmenter();
  return Array.from(segmenter.segment(text), ({ segment }) => segment);
}

/** The start of a text that has at most `length` characters. */
export function cutTo(text: string, length: number): string {
  let start = '';
  for (const sign of toSigns(text)) {
    if (start.length + sign.length > length) break;
    start += sign;
  }
  return start;
}
