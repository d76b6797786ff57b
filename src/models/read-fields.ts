/**
 * Readers of fields that the service or a display may send in the wrong kind. They return undefined for a value that
 * can't be read; the field then counts as missing.
 */
import { readEntries } from '@/platform/sent-json';

export type Read<Value> = (value: unknown) => Value | undefined;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const readText: Read<string> = (value) =>
  typeof value === 'string' ? value : typeof value === 'number' ? String(value) : undefined;

export const readNumber: Read<number> = (value) => {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
};

export const readId: Read<number | string> = (value) =>
  typeof value === 'number' ? value : readText(value) || undefined;

const FLAGS = new Map<unknown, boolean>([
  [true, true],
  ['true', true],
  [1, true],
  [false, false],
  ['false', false],
  [0, false],
]);

export const readFlag: Read<boolean> = (value) => FLAGS.get(value);

/** Leaves out the entries that can't be read; see `isWholeList`. */
export const readListOf =
  <Entry>(read: Read<Entry>): Read<Entry[]> =>
  (value) =>
    Array.isArray(value) ? readEntries(value, read) : undefined;

type Readers<Fields> = { [Field in keyof Fields]?: Read<NonNullable<Fields[Field]>> };

/** Reads a record. Fields without a reader stay as they are; `defaults` stand in for those that can't be read. */
export const readFields =
  <Fields extends object>(readers: Readers<Fields>, defaults: Partial<Fields> = {}): Read<Fields> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    const record = { ...value };
    for (const [field, read] of Object.entries(readers) as [keyof Fields & string, Read<unknown>][]) {
      const found = read(record[field]) ?? defaults[field];
      if (found === undefined) delete record[field];
      else record[field] = found;
    }
    return record as Fields;
  };
