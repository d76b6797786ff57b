import type { Reducer } from 'redux';
import { persistReducer, type PersistConfig } from 'redux-persist';
import type { PersistPartial } from 'redux-persist/es/persistReducer';

import type { AppAction } from './build-slice';
import { createStoredFields } from './stored-fields';

interface Options<S> {
  /** The fields to store; all when absent. */
  fields?: (keyof S & string)[];
  /** Repairs the stored state before the app uses it. */
  mend?: (stored: Partial<S>) => Partial<S>;
}

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * A null in the place of a list would break the app at every start: what isn't of its initial value's kind becomes that
 * value again. The rest stays the same objects, since changed ones are written to the device.
 */
function repair(stored: unknown, initial: unknown): unknown {
  if (initial === null || initial === undefined) return stored;
  if (Array.isArray(initial)) {
    if (!Array.isArray(stored)) return initial;
    return stored.includes(null) ? stored.filter((entry) => entry !== null) : stored;
  }
  if (!isRecord(initial)) return typeof stored === typeof initial ? stored : initial;
  if (!isRecord(stored)) return initial;
  const parts = Object.entries(initial).map(([name, part]) => [name, repair(stored[name], part)] as const);
  const isSound = parts.every(([name, part]) => part === stored[name]);
  return isSound ? stored : { ...stored, ...Object.fromEntries(parts) };
}

/** Stores the reducer's state on the device under `key`, and restores it at the next start. */
export function persisted<S extends object>(
  key: string,
  reducer: Reducer<S, AppAction>,
  { fields, mend = (stored) => stored }: Options<S> = {},
): Reducer<S, AppAction> {
  const device = createStoredFields(`persist:${key}`);
  const initial = reducer(undefined, { type: '' }) as Fields;
  const config: PersistConfig<S> = {
    key,
    storage: {
      getItem: device.read,
      setItem: (_, state: Record<string, unknown>) => device.write(state),
      removeItem: device.remove,
    },
    // `createStoredFields` does this itself.
    serialize: false,
    getStoredState: async () => {
      const stored = await device.read();
      const repaired = Object.entries(stored ?? {}).map(([name, field]) => [
        name,
        repair(field, initial[name]),
      ]);
      return (stored && mend(Object.fromEntries(repaired) as Partial<S>)) as S & PersistPartial;
    },
    whitelist: fields,
    // No timeout: on a slow device, the initial state would overwrite the stored one.
    timeout: 0,
  };
  return withoutBookkeeping(persistReducer(config, reducer));
}

/**
 * redux-persist adds a `_persist` field to every state that it stores. Hides it from the app, since records
 * such as the user's are sent back to the service whole.
 */
function withoutBookkeeping<S extends object>(
  reducer: Reducer<S & PersistPartial, AppAction>,
): Reducer<S, AppAction> {
  const fullStates = new WeakMap<S, S & PersistPartial>();
  return (state, action) => {
    const before = state && (fullStates.get(state) ?? (state as S & PersistPartial));
    const after = reducer(before, action);
    if (state && after === before) return state;
    const { _persist, ...own } = after;
    const visible = own as unknown as S;
    if (_persist) fullStates.set(visible, after);
    return visible;
  };
}
