/** Writes elements of a page with their styles. */
type Value = string | number | undefined | null | false;
/**
 * Entries that are undefined, null or false are not written, so callers can put conditions right
 * into an object. A 0 is written.
 */
export type Rules = Record<string, Value>;

export const px = (value: Value) => (typeof value === 'number' ? `${value}px` : value);

/**
 * The ampersand has to come first, or it would escape the results of the others again: "<" would
 * end as "&amp;lt;".
 */
const escape = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/"/g, '&quot;');

function attributes(values: Rules) {
  const set = Object.entries(values).filter(
    ([, value]) => value !== undefined && value !== null && value !== false,
  );
  return set.map(([name, value]) => ` ${name}="${escape(String(value))}"`).join('');
}

const css = (rules: Rules) =>
  Object.entries(rules)
    .filter(([, value]) => value !== undefined && value !== null && value !== false)
    .map(([name, value]) => `${name}:${value}`)
    .join(';');

/**
 * `inner` is inserted as markup, so plain text must go through `text` before; attribute values are
 * escaped here.
 */
export const tag = (name: string, rules: Rules, inner = '', others: Rules = {}) =>
  `<${name}${attributes({ style: css(rules), ...others })}>${inner}</${name}>`;

export const div = (rules: Rules, inner = '') => tag('div', rules, inner);
export { escape as text };

export const FILL: Rules = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

/** Native elements get some of their colours as numbers. */
export function colorOf(color: unknown): string | undefined {
  if (typeof color !== 'number') return color as string | undefined;
  // The bytes are alpha, red, green, blue from the top: 0xFF0A84FF becomes rgba(10,132,255,1). The
  // unsigned shift also reads negative numbers rightly.
  const [blue, green, red, alpha] = [0, 8, 16, 24].map((bits) => (color >>> bits) & 255);
  return `rgba(${red},${green},${blue},${alpha / 255})`;
}
