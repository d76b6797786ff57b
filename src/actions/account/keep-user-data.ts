import { saveToAsyncStorage } from '@/platform/storage';
import { store } from '@/store/store';
import { setUserData, type UserData } from '@/store/user-data';

/** Saves changes of the person's own record in the store, and for the next start of the app. */
export async function keepUserData(changes: UserData): Promise<void> {
  store.dispatch(setUserData(changes));
  // Failure ignored: the store persists its own copy, and this one is only read at the start.
  await saveToAsyncStorage('userData', store.getState().userData).catch(() => undefined);
}
