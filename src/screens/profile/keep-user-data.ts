import { saveToAsyncStorage } from '@/platform/storage';
import { store } from '@/store/store';
import { setUserData, type UserData } from '@/store/user-data';

/** Puts changes of the person's own record where the app and its next start read them. */
export async function keepUserData(changes: UserData): Promise<void> {
  store.dispatch(setUserData(changes));
  // The store keeps a record of its own; this one is only the start's.
  await saveToAsyncStorage('userData', store.getState().userData).catch(() => undefined);
}
