/*
 * Runs refreshUser with the two service calls mocked and reads the outcome from the store's user
 * data. Nothing resets the store between the tests, so each starts with what the one before left
 * there. Answers are queued for single use and are consumed in the order in which getUserData is
 * called.
 */
import { getUserData } from '@/api/own-content';
import { searchMembers } from '@/api/search';
import type { User } from '@/models/member';
import { readSentJson } from '@/platform/sent-json';
import { saveToAsyncStorage } from '@/platform/storage';
import { store } from '@/store/store';
import { setUserData, setUserRestricted } from '@/store/user-data';

import { refreshUser } from './refresh-user';

jest.mock('@/api/own-content', () => ({ getUserData: jest.fn() }));
jest.mock('@/api/search', () => ({ searchMembers: jest.fn() }));

const answer = async (record: object) =>
  jest.mocked(getUserData).mockResolvedValueOnce(await readSentJson({ json: async () => record }));

test('a fresh record renews everything but a filter that was chosen here and not sent yet', async () => {
  await saveToAsyncStorage('userData', { id: 1, url: 'ada', token: 'key' });
  store.dispatch(setUserRestricted('ALL'));
  await answer({ id: 1, city: 'Oslo', titles: ['3'], restricted: 'A' });
  await refreshUser();
  expect(store.getState().userData).toMatchObject({
    city: 'Oslo',
    title: '3',
    token: 'key',
    restricted: 'ALL',
  });

  // Once saved in the service, it can be changed on another device, but there is always one.
  for (const [restricted, expected] of Object.entries({ ALL: 'ALL', M: 'M', '': 'M' })) {
    // The order matters: 'ALL' equals the choice held here, which sets isFilterKnown, and only
    // then does the service's 'M' win over the held value.
    await answer({ id: 1, restricted });
    await refreshUser();
    expect(store.getState().userData.restricted).toBe(expected);
  }
});

test('what was taken away elsewhere goes, and what a reply lost on its way stays', async () => {
  const ada = { id: 1, url: 'ada', first_name: 'Ada', city: 'Oslo', about: 'Sea', titles: ['3'] };
  await answer(ada);
  await refreshUser();
  // The next save of the profile would send missing values back to the service.
  for (const titles of [null, [null]]) {
    // Neither form has a first title, so withOwnRecord falls back to the held '3'.
    await answer({ ...ada, titles, first_name: 'Adah', city: null });
    await refreshUser();
    expect(store.getState().userData).toMatchObject({ title: '3', titles: ['3'], first_name: 'Adah' });
    expect(store.getState().userData).not.toHaveProperty('city');
  }
  // A record without one of these counts as cut. readOwnRecord then returns undefined and nothing
  // is merged, so 'Sea' stays although the reply has no about text.
  for (const gap of ['url', 'first_name']) {
    await answer({ ...ada, city: 'Rome', about: null, [gap]: null });
    await refreshUser();
    expect(store.getState().userData).toMatchObject({ url: 'ada', first_name: 'Adah', about: 'Sea' });
  }
});

test('a record that was read before a change made here is read again', async () => {
  store.dispatch(setUserData({ id: 1, url: 'ada', profile_path: '//old' }));
  // The store changes while the request runs, so its userData is no longer the object that
  // refreshUser noted before. It drops '//old' and calls itself, which consumes the second answer.
  jest.mocked(getUserData).mockImplementationOnce(async () => {
    store.dispatch(setUserData({ profile_path: '//new' }));
    return { id: 1, profile_path: '//old' } as User;
  });
  await answer({ id: 1, profile_path: '//new', city: 'Rome' });
  await refreshUser();
  expect(store.getState().userData).toMatchObject({ profile_path: '//new', city: 'Rome' });
});

test('a person whose address was changed elsewhere is found again', async () => {
  store.dispatch(setUserData({ id: 1, url: 'ada', display_name: 'Ada' }));
  await answer({ type: 'error', text: 'Not known' });
  // An answer without an id starts the search by display name. Both members are called Ada, so
  // only the id tells which URL name is the user's.
  jest.mocked(searchMembers).mockResolvedValue([
    { id: 2, url: 'other', display_name: 'Ada' },
    { id: 1, url: 'ada-of-oslo', display_name: 'Ada' },
  ]);
  await answer({ id: 1, url: 'ada-of-oslo' });
  await refreshUser();
  expect(getUserData).toHaveBeenLastCalledWith('ada-of-oslo');
  expect(store.getState().userData.url).toBe('ada-of-oslo');
});
