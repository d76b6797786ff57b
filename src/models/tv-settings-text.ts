/** Ids go back as they came: among them are numbers. */
const KEPT = ['id', 'channels'];

/**
 * Settings of a TV app in the form that the service keeps: every value a text. What is absent has no text: it stays
 * undefined, which also takes an old value away.
 */
export function convertPropertiesToString(value: unknown): unknown {
  if (value == null || Number.isNaN(value)) return undefined;
  if (Array.isArray(value)) return value.map(convertPropertiesToString);
  if (typeof value !== 'object') return String(value);
  const fields = Object.entries(value).map(([key, field]) => [
    key,
    KEPT.includes(key) ? field : convertPropertiesToString(field),
  ]);
  return Object.fromEntries(fields);
}
