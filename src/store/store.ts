/**
 * State that several screens share. Each slice has a file with its state, actions and reducer; the root
 * reducer lists them. Dispatching is synchronous.
 */
import { legacy_createStore, type Store } from 'redux';
import { persistStore } from 'redux-persist';

import { setStore } from './live-store';
import { followOwnLists } from './own-list-changes';
import { tellQueueNews } from './queue-news';
import { rootReducer } from './root-reducer';

export { reset } from './reset';
export type { AppAction } from './build-slice';
export type { RootState } from './root-reducer';

export type AppDispatch = typeof store.dispatch;

export const store = legacy_createStore(rootReducer);

setStore(store);
followOwnLists(store);
tellQueueNews(store);

/** Restores the persisted slices at the start, before the app shows, and stores them after every change. */
export const persistor = persistStore(store as unknown as Store);
