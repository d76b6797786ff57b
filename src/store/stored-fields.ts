import { getItem, removeItem, setItem } from '@/platform/storage';

import { stringifySlowly } from './slow-json';

type Fields = Record<string, unknown>;

/** A field with longer JSON has a storage key of its own, and `APART` stands for it in the record. */
const LONG = 1_000_000;
const APART = '(apart)';

/**
 * Stores a slice as a record with the JSON of each field. Only changed fields are serialised: a queue of
 * thousands of works takes long, and must not be written again whenever the next work plays.
 */
export function createStoredFields(key: string) {
  /** What is in storage, or about to be. */
  const held = new Map<string, { value: unknown; text: string }>();
  let newest: Fields = {};
  let lastWrite: Promise<unknown> = Promise.resolve();
  const placeOf = (name: string) => `${key}/${name}`;

  async function writeChanged(fields: Fields) {
    const left: string[] = [];
    for (const [name, value] of Object.entries(fields)) {
      const before = held.get(name);
      if (before && before.value === value) continue;
      let text = await stringifySlowly(value);
      if (text.length > LONG) {
        await setItem(placeOf(name), text);
        text = APART;
      } else if (before?.text === APART) {
        left.push(name);
      }
      held.set(name, { value, text });
    }
    const texts = Object.keys(fields).map((name) => [name, held.get(name)?.text]);
    await setItem(key, JSON.stringify(Object.fromEntries(texts)));
    for (const name of left) await removeItem(placeOf(name));
  }

  return {
    async read(): Promise<Fields | undefined> {
      const record = await getItem(key);
      if (!record) return undefined;
      const fields: Fields = {};
      for (const [name, text] of Object.entries(JSON.parse(record) as Record<string, string>)) {
        const whole = text === APART ? await getItem(placeOf(name)) : text;
        fields[name] = JSON.parse(whole ?? '');
        if (text.length <= LONG) held.set(name, { value: fields[name], text });
      }
      return fields;
    },
    /** Writes run one after the other; a write is skipped when a newer one is waiting. */
    write(fields: Fields): Promise<void> {
      const own = { ...fields };
      newest = own;
      const writing = lastWrite.then(() => (newest === own ? writeChanged(own) : undefined));
      lastWrite = writing.catch(() => undefined);
      return writing;
    },
    remove(): Promise<void> {
      newest = {};
      const removing = lastWrite.then(async () => {
        const apart = [...held].filter(([, { text }]) => text === APART);
        held.clear();
        await removeItem(key);
        for (const [name] of apart) await removeItem(placeOf(name));
      });
      lastWrite = removing.catch(() => undefined);
      return removing;
    },
  };
}
