/** Fills a text's placeholders: `fillIn(text, { name: "Ada" })` puts "Ada" for "{{name}}", or for "{name}". */
export const fillIn = (text: string, values: Record<string, string | number>): string =>
  text.replace(/\{+(\w+)\}+/g, (place, name: string) => String(values[name] ?? place));

/** Whether the text holds the part, capitals or not. */
export function containString(text: string, part: string): boolean {
  return text.toLowerCase().includes(part.toLowerCase());
}

/** Anything but text comes back as it is. */
export function capitalizeFirstLetter<Value>(value: Value): Value | string {
  return typeof value === 'string' ? value.charAt(0).toUpperCase() + value.slice(1) : value;
}

/** What of it there is: works can lack their artist's name. */
export const listed = (...parts: (string | null | undefined)[]): string => parts.filter(Boolean).join(', ');

/** "Night Garden by Ada Brush", or either alone. */
export const signed = (work: string, name: string | null | undefined): string =>
  [work, name && `by ${name}`].filter(Boolean).join(' ');

/** As people write keywords; some come with the sign. */
export const toHashtag = (keyword: string): string => `#${keyword.replace(/^#+/, '')}`;

let segmenter: Intl.Segmenter | undefined;

/** What people see as one sign each: an emoji can be several characters, and half of one is none. */
export function toSigns(text: string): string[] {
  // Phones have no segmenter; there, an emoji of several people can come apart into them.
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
