import { getUserData } from '@/api/own-content';
import { searchMembers } from '@/api/search';
import type { User } from '@/models/member';
import { getFromAsyncStorage, saveToAsyncStorage } from '@/platform/storage';
import { store } from '@/store/store';
import { tellChanged } from '@/store/tell-news';
import { isCut, setUserData, type UserData } from '@/store/user-data';

import { newestLoad } from './newest-load';

const startRefresh = newestLoad();

/** What the start reads and what the store holds; the service's own record lacks the token. */
const readHeld = async (): Promise<UserData> => ({
  ...(await getFromAsyncStorage<User>('userData')),
  ...store.getState().userData,
});

/** The name in the person's address, once it was changed on another device. */
async function findNewUrl({ id, display_name }: UserData) {
  const members = display_name ? await searchMembers(display_name, 0) : undefined;
  return members?.find((member) => member.id === id)?.url;
}

/**
 * The signed-in person's own record as the service holds it now; its refusal when they are not to be found; nothing
 * without an answer, or when parts of who they are got lost on its way.
 */
export async function readOwnRecord() {
  const held = await readHeld();
  if (!held.url) return undefined;
  let fresh = await getUserData(held.url);
  if (fresh && !('id' in fresh)) {
    const url = await findNewUrl(held);
    if (url) fresh = await getUserData(url);
  }
  return fresh && 'id' in fresh && isCut(fresh, held) ? undefined : fresh;
}

/**
 * The person's record with all that the service said of it. A filter of sensitive content that was chosen here holds
 * until the service has heard of it.
 */
export function withOwnRecord(held: UserData, fresh: User): UserData {
  const title = fresh.titles?.[0] ?? held.title;
  const [first, second] = held.isFilterKnown ? [fresh, held] : [held, fresh];
  const restricted = first.restricted ?? second.restricted;
  return { ...held, ...fresh, title, restricted, isFilterKnown: restricted === fresh.restricted };
}

/** Reads the signed-in person's own record afresh, and gives it. One that can't be read stays as it was. */
export async function refreshUser(): Promise<User | undefined> {
  const isNewest = startRefresh();
  const fresh = await readOwnRecord();
  const held = await readHeld();
  if (!fresh || !('id' in fresh) || !isNewest()) return undefined;
  store.dispatch(setUserData(withOwnRecord(held, fresh)));
  tellChanged('member', fresh.id, fresh);
  await saveToAsyncStorage('userData', store.getState().userData);
  return fresh;
}
