/**
 * Compares two values from the leaves up, so an equal part keeps its old reference while a change
 * renews only the containers around it. Dates, arrays and plain objects are compared by content,
 * other objects by identity.
 */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Returns `now`, but reuses the objects of `before` that are equal, so that their components don't render again. */
export function keepUnchanged<Value>(before: unknown, now: Value): Value {
  if (Object.is(before, now)) return now;
  if (before instanceof Date && now instanceof Date) {
    return before.getTime() === now.getTime() ? (before as Value) : now;
  }
  if (Array.isArray(before) && Array.isArray(now)) {
    const kept = now.map((item, index) => keepUnchanged(before[index], item));
    // Equal child objects are the old ones by now, so identity is enough. The length catches a
    // shortened list: [1] against [1, 2].
    const isSame = kept.length === before.length && kept.every((item, index) => item === before[index]);
    return (isSame ? before : kept) as Value;
  }
  if (!isRecord(before) || !isRecord(now)) return now;
  const names = Object.keys(now);
  const kept = Object.fromEntries(names.map((name) => [name, keepUnchanged(before[name], now[name])]));
  const isSame =
    names.length === Object.keys(before).length && names.every((name) => kept[name] === before[name]);
  return (isSame ? before : kept) as Value;
}
