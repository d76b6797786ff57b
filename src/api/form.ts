/** The fields of a call in their order. One without a value is not sent. */
export type Fields = Record<string, unknown>;

/** A list goes as its items joined by ",", a record as JSON text, anything else as its plain text. */
function toText(value: unknown): string {
  const isRecord = typeof value === 'object' && value !== null && !Array.isArray(value);
  return isRecord ? JSON.stringify(value) : String(value);
}

export function toForm(fields: Fields): FormData {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (value !== undefined) form.append(name, toText(value));
  }
  return form;
}

/** For arguments that may be one item or a list. */
export const toList = <Item>(items: Item | Item[]): Item[] => (Array.isArray(items) ? items : [items]);
