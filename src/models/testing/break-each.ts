/**
 * Generates faulty variants of a record, one fault at a time, by replacing each field with each of
 * these values and then descending into nested objects and arrays. The input itself is never
 * modified.
 */
const BROKEN_VALUES = [undefined, null, 7, 'text', {}, [null]];

/** Yields copies of the record, each with one field broken, at any depth. */
export function* breakEach(record: object, path = ''): Generator<[fault: string, record: object]> {
  const copy = (field: string, value: unknown): object =>
    Object.assign(Array.isArray(record) ? [...(record as unknown[])] : { ...record }, { [field]: value });
  for (const [field, value] of Object.entries(record) as [string, unknown][]) {
    // Skips ids at every depth, since the recursion passes here too.
    if (field === 'id') continue;
    for (const broken of BROKEN_VALUES) {
      yield [`${path}${field} ${JSON.stringify(broken)}`, copy(field, broken)];
    }
    if (typeof value !== 'object' || !value) continue;
    // The broken inner copy goes into a fresh copy of this level, so the rest of the record stays
    // intact.
    for (const [fault, inner] of breakEach(value, `${path}${field}.`)) yield [fault, copy(field, inner)];
  }
}
