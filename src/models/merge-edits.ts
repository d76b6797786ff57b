import isEqual from 'fast-deep-equal';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function mergeFields(edited: Fields, before: Fields, now: Fields): Fields {
  const names = new Set([...Object.keys(now), ...Object.keys(edited)]);
  const entries = [...names].flatMap((name): [string, unknown][] => {
    const isEdited = !isEqual(edited[name], before[name]) || name in edited !== name in before;
    const source = isEdited ? edited : now;
    return name in source
      ? [[name, isEdited ? mergeEdits(edited[name], before[name], now[name]) : now[name]]]
      : [];
  });
  return Object.fromEntries(entries);
}

/**
 * What was edited since `before`, within what is there `now`. Two who changed different fields both keep their changes;
 * lists count as one field.
 */
export function mergeEdits<Value>(edited: Value, before: unknown, now: unknown): Value {
  const isMixed = isRecord(edited) && isRecord(before) && isRecord(now);
  return isMixed ? (mergeFields(edited, before, now) as Value) : edited;
}
