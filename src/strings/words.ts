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
