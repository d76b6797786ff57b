/**
 * What several screens share. One file for each slice holds its state, its actions and its rules; the root
 * reducer lists them. A dispatch applies at once.
 */
import { legacy_createStore, type Store } from 'redux';
import { persistStore } from 'redux-persist';

import { setStore } from './live-store';
import { tellQueueNews } from './queue-news';
import { rootReducer } from './root-reducer';

export { reset } from './reset';
export type { AppAction } from './build-slice';
export type { RootState } from './root-reducer';

export type AppDispatch = typeof store.dispatch;

export const store = legacy_createStore(rootReducer);

setStore(store);
tellQueueNews(store);

/** Reads the persisted slices at once and writes them after every change; the app shows when all are read. */
export const persistor = persistStore(store as unknown as Store);
