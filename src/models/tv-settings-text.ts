/** Ids go back as they came: among them are numbers. */
const KEPT = ['id', 'channels'];

/**
 * Settings of a TV app in the form that the service keeps: every value a text. What is absent has no text, and is
 * left out.
 */
export function convertPropertiesToString(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(convertPropertiesToString);
  if (typeof value !== 'object' || value === null) return String(value);
  const entries = Object.entries(value).filter(([, field]) => field != null && !Number.isNaN(field));
  return Object.fromEntries(
    entries.map(([key, field]) => [key, KEPT.includes(key) ? field : convertPropertiesToString(field)]),
  );
}
