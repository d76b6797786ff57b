import { getUserData, updateTestAccount } from '@/api/own-content';
import { says } from '@/api/reply';
import { saveToAsyncStorage } from '@/platform/storage';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { newestLoad } from './newest-load';

const startRefresh = newestLoad();

async function refreshUser() {
  const isCurrent = startRefresh();
  const { url } = store.getState().userData;
  const user = url && (await getUserData(url));
  if (!user || !isCurrent()) return;
  store.dispatch(setUserData({ ...user, title: user.titles?.[0] }));
  // The service's record lacks the token, which the stored one must keep.
  await saveToAsyncStorage('userData', store.getState().userData);
}

/**
 * Marks the signed-in person's account as one of our own testers', or no longer. Gives what the service says of
 * it; nothing when it didn't do it.
 */
export async function changeTestAccount(isTestAccount: boolean): Promise<string | undefined> {
  const reply = await updateTestAccount(isTestAccount ? 1 : 0);
  if (!says(reply, 'successfully')) return undefined;
  void refreshUser();
  return reply?.message?.text;
}
