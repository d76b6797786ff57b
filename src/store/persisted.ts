import type { Reducer } from 'redux';
import { persistReducer, type PersistConfig } from 'redux-persist';
import type { PersistPartial } from 'redux-persist/es/persistReducer';

import { getItem, removeItem, setItem } from '@/platform/storage';

import type { AppAction } from './build-slice';

interface Options<S> {
  /** Only these fields outlive the app; all when absent. */
  fields?: (keyof S & string)[];
  /** The stored record takes the place of the whole initial state; otherwise it is merged field by field. */
  isWholesale?: boolean;
}

/** The same reducer, its state kept on the device under `key` and read back at the next start. */
export function persisted<S extends object>(
  key: string,
  reducer: Reducer<S, AppAction>,
  { fields, isWholesale }: Options<S> = {},
): Reducer<S, AppAction> {
  const config: PersistConfig<S> = {
    key,
    storage: { getItem, setItem: storeFields(), removeItem },
    // `storeFields` does it.
    serialize: false,
    whitelist: fields,
    // A slow device must not lose what it holds: after a timeout the initial state would be written over it.
    timeout: 0,
    ...(isWholesale && { stateReconciler: (stored) => stored }),
  };
  return withoutBookkeeping(persistReducer(config, reducer));
}

/**
 * Each field is JSON text inside the record's own. Only those that changed are written out anew: a queue of
 * thousands of works takes far longer than telling which one plays.
 */
function storeFields() {
  const written = new Map<string, { value: unknown; text: string }>();
  const textOf = (name: string, value: unknown) => {
    const last = written.get(name);
    if (last && last.value === value) return last.text;
    const text = JSON.stringify(JSON.stringify(value));
    written.set(name, { value, text });
    return text;
  };
  return (key: string, fields: Record<string, unknown>) => {
    const texts = Object.entries(fields).map(
      ([name, value]) => `${JSON.stringify(name)}:${textOf(name, value)}`,
    );
    return setItem(key, `{${texts.join()}}`);
  };
}

/**
 * The library keeps a field of its own in every state that it persists. Records such as the user's go back to
 * the service whole, so the field stays here, beside the state that the app sees.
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
