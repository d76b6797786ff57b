import type { Store } from 'redux';

import type { AppAction } from './build-slice';
import type { RootState } from './root-reducer';

let liveStore: Store<RootState, AppAction>;

/** The store, for slice files: store.ts is built from them, so they can't import it. */
export const getStore = () => liveStore;

export function setStore(store: typeof liveStore) {
  liveStore = store;
}
