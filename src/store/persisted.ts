import type { Reducer } from 'redux';
import { persistReducer, type PersistConfig } from 'redux-persist';
import type { PersistPartial } from 'redux-persist/es/persistReducer';

import type { AppAction } from './build-slice';
import { createStoredFields } from './stored-fields';

interface Options<S> {
  /** Only these fields outlive the app; all when absent. */
  fields?: (keyof S & string)[];
  /** The stored record takes the place of the whole initial state; otherwise it is merged field by field. */
  isWholesale?: boolean;
  /** Puts right what the device holds before the app sees it. */
  mend?: (stored: Partial<S>) => Partial<S>;
}

/** The same reducer, its state kept on the device under `key` and read back at the next start. */
export function persisted<S extends object>(
  key: string,
  reducer: Reducer<S, AppAction>,
  { fields, isWholesale, mend = (stored) => stored }: Options<S> = {},
): Reducer<S, AppAction> {
  const device = createStoredFields(`persist:${key}`);
  const config: PersistConfig<S> = {
    key,
    storage: {
      getItem: device.read,
      setItem: (_, state: Record<string, unknown>) => device.write(state),
      removeItem: device.remove,
    },
    // It takes and gives the fields as they are.
    serialize: false,
    getStoredState: async () => {
      const stored = (await device.read()) as Partial<S> | undefined;
      return (stored && mend(stored)) as S & PersistPartial;
    },
    whitelist: fields,
    // A slow device must not lose what it holds: after a timeout the initial state would be written over it.
    timeout: 0,
    ...(isWholesale && { stateReconciler: (stored) => stored }),
  };
  return withoutBookkeeping(persistReducer(config, reducer));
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
