/** Not converted: some of these ids are numbers. */
const KEPT = ['id', 'channels'];

/**
 * Converts the settings of a TV app to the form that the service stores: every value is a string. Missing
 * values stay undefined, which also deletes the stored value.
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
