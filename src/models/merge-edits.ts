/**
 * Three-way merge of edits. Another device, or a display's other owner, may have changed the record
 * meanwhile: read it again right before saving, and apply only what was changed here.
 */
import isEqual from 'fast-deep-equal';

type Fields = Record<string, unknown>;
type Key = string | number;

/** Fields that form one value: if one of them was edited, the whole group is taken from the edit. */
const TOGETHER = [
  ['startHour', 'startMinute'],
  ['endHour', 'endMinute'],
  ['StartTime', 'StartHour', 'StartMinute'],
  ['EndTime', 'EndHour', 'EndMinute'],
  ['ChannelsAreChecked', 'Channels'],
  ['landscape_mode', 'portrait_mode', 'portrait_submode'],
  ['terms', 'price', 'currency'],
  ['isLocked', 'useLockCode', 'lockCode', 'lockContent', 'lockSettings'],
  ['IsLocked', 'UseLockCode', 'LockCode', 'LockContent', 'LockSettings'],
];

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function mergeFields(edited: Fields, before: Fields, now: Fields): Fields {
  const isChanged = (name: string) =>
    !isEqual(edited[name], before[name]) || name in edited !== name in before;
  const names = new Set([...Object.keys(now), ...Object.keys(edited)]);
  const entries = [...names].flatMap((name): [string, unknown][] => {
    const group = TOGETHER.find((fields) => fields.includes(name));
    const source = (group ?? [name]).some(isChanged) ? edited : now;
    if (!(name in source)) return [];
    const isMixed = source === edited && !group;
    return [[name, isMixed ? mergeEdits(edited[name], before[name], now[name]) : source[name]]];
  });
  return Object.fromEntries(entries);
}

/** Inserts the keys that only `other` has, each before the key that follows it in `other`. */
function weave(keys: Key[], other: Key[]): Key[] {
  const known = new Set(keys);
  const newBefore = new Map<Key, Key[]>();
  let waiting: Key[] = [];
  for (const key of other) {
    if (!known.has(key)) waiting.push(key);
    else if (waiting.length) {
      newBefore.set(key, waiting);
      waiting = [];
    }
  }
  return [...keys.flatMap((key) => [...(newBefore.get(key) ?? []), key]), ...waiting];
}

/**
 * Three-way merge of lists by key: applies what was added, removed, moved and changed here to `now`. Entries
 * that others removed stay removed.
 */
export function mergeLists<Entry>(
  edited: Entry[],
  before: Entry[],
  now: Entry[],
  keysOf: (list: Entry[]) => Key[],
): Entry[] {
  if (isEqual(edited, before)) return now;
  const [ours, base, theirs] = [edited, before, now].map((list) => {
    const keys = keysOf(list);
    return new Map(list.map((entry, index) => [keys[index], entry]));
  });
  const isKept = (key: Key) => !base.has(key) || (ours.has(key) && theirs.has(key));
  const [ourOrder, theirOrder] = [ours, theirs].map((list) => [...list.keys()].filter(isKept));
  const isMoved = !isEqual(
    [...ours.keys()].filter((key) => base.has(key)),
    [...base.keys()].filter((key) => ours.has(key)),
  );
  const order = isMoved ? weave(ourOrder, theirOrder) : weave(theirOrder, ourOrder);
  return order.map((key) => {
    if (!theirs.has(key)) return ours.get(key)!;
    const entry = theirs.get(key)!;
    return ours.has(key) ? mergeEdits(ours.get(key)!, base.get(key), entry) : entry;
  });
}

/** Records are identified by their id, keywords by their text. */
const nameOf = ({ id, text }: Fields) => (id ?? text) as Key | undefined;

/**
 * Keys for the presets of older players, which have no id, and whose names change and repeat. Each is matched
 * with an old preset by equal content, else by name, else by position; the rest are new.
 */
const recognise = (before: Fields[]) => (list: Fields[]) => {
  const keys: Key[] = list.map((entry) => JSON.stringify(entry));
  const unknown = new Set(list.keys());
  const free = new Set(before.keys());
  const rules: ((place: number, old: number) => boolean)[] = [
    (place, old) => isEqual(list[place], before[old]),
    (place, old) => list[place].Name !== undefined && list[place].Name === before[old].Name,
    (place, old) => place === old,
  ];
  for (const isSame of rules) {
    for (const place of unknown) {
      const old = [...free].find((index) => isSame(place, index));
      if (old === undefined) continue;
      keys[place] = old;
      unknown.delete(place);
      free.delete(old);
    }
  }
  return keys;
};

/**
 * Applies the changes from `before` to `edited` to `now`: records field by field, lists of records entry by
 * entry. For any other value the edit wins.
 */
export function mergeEdits<Value>(edited: Value, before: unknown, now: unknown): Value {
  if (isEqual(edited, before)) return now as Value;
  if (isRecord(edited) && isRecord(before) && isRecord(now)) return mergeFields(edited, before, now) as Value;
  // A missing list counts as empty.
  const lists = [edited, before ?? [], now ?? []];
  const areOfRecords = lists.every((list) => Array.isArray(list) && list.every(isRecord));
  if (!areOfRecords) return edited;
  const [ours, base, theirs] = lists as Fields[][];
  const areNamed = lists.flat().every((entry) => nameOf(entry as Fields) !== undefined);
  return mergeLists(
    ours,
    base,
    theirs,
    areNamed ? (list) => list.map((entry) => nameOf(entry)!) : recognise(base),
  ) as Value;
}
