import { getUserData } from '@/api/own-content';
import { searchMembers } from '@/api/search';
import type { User } from '@/models/member';
import { getFromAsyncStorage } from '@/platform/storage';
import { store } from '@/store/store';
import { tellChanged } from '@/store/tell-news';
import { isCut, type UserData } from '@/store/user-data';

import { newestLoad } from '../timing/newest-load';
import { keepUserData } from './keep-user-data';

const startRefresh = newestLoad();

/** The stored record and the one in the store, merged; the service's own record lacks the token. */
const readHeld = async (): Promise<UserData> => ({
  ...(await getFromAsyncStorage<User>('userData')),
  ...store.getState().userData,
});

/** Finds the user's URL name after it was changed on another device. */
async function findNewUrl({ id, display_name }: UserData) {
  const members = display_name ? await searchMembers(display_name, 0) : undefined;
  return members?.find((member) => member.id === id)?.url;
}

/**
 * Loads the user's own record. Returns the service's error message if the user isn't found, and undefined if the
 * request fails or essential fields are missing.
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
 * Merges the service's record into the existing one. A sensitive-content filter chosen in the app is kept until the
 * service has saved it.
 */
export function withOwnRecord(held: UserData, fresh: User): UserData {
  const title = fresh.titles?.[0] ?? held.title;
  const [first, second] = held.isFilterKnown ? [fresh, held] : [held, fresh];
  const restricted = first.restricted ?? second.restricted;
  return { ...held, ...fresh, title, restricted, isFilterKnown: restricted === fresh.restricted };
}

/** Reloads the user's own record and returns it. On failure the existing one is kept. */
export async function refreshUser(): Promise<User | undefined> {
  const isNewest = startRefresh();
  const before = store.getState().userData;
  const fresh = await readOwnRecord();
  const held = await readHeld();
  if (!fresh || !('id' in fresh) || !isNewest()) return undefined;
  // Read before something was changed here, such as the picture.
  if (store.getState().userData !== before) return refreshUser();
  await keepUserData(withOwnRecord(held, fresh));
  tellChanged('member', fresh.id, fresh);
  return fresh;
}
