import { getUserData } from '@/api/own-content';
import type { User } from '@/models/member';
import { getFromAsyncStorage, saveToAsyncStorage } from '@/platform/storage';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { newestLoad } from './newest-load';

const startRefresh = newestLoad();

/** Reads the signed-in person's own record afresh. One that can't be read stays as it was. */
export async function refreshUser(): Promise<void> {
  const isNewest = startRefresh();
  const stored = await getFromAsyncStorage<User>('userData');
  const fresh = stored?.url ? await getUserData(stored.url) : undefined;
  if (!fresh || !isNewest()) return;
  // The service's record lacks the token, which the stored one must keep.
  const held = { ...stored, ...store.getState().userData };
  const title = fresh.titles?.[0] ?? held.title;
  // The filter of sensitive content is chosen on this device; the service hears of it with the next edit.
  store.dispatch(setUserData({ ...held, ...fresh, title, restricted: held.restricted ?? fresh.restricted }));
  await saveToAsyncStorage('userData', store.getState().userData);
}
