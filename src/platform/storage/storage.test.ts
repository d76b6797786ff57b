/*
 * Runs the browser's and the phone's storage in one process, the phone's on two maps that take the
 * place of plain and secure storage. The tests write through the storage functions and then look
 * into the maps, or delay or fail a single call, to see where texts end up and in which order. No
 * test clears the maps, so entries of one are still there in the next.
 */
import * as SecureStore from 'expo-secure-store';
import plainStorage from 'expo-sqlite/kv-store';

import * as browser from '.';

const mockPlain = new Map<string, string>();
const mockSecure = new Map<string, string>();

// Not an import, because lint takes both platform forms for one module.
const phone = jest.requireActual<typeof browser>('./index.native');

jest.mock('expo-sqlite/kv-store', () => ({
  getItem: async (key: string) => mockPlain.get(key) ?? null,
  setItem: async (key: string, text: string) => void mockPlain.set(key, text),
  removeItem: async (key: string) => void mockPlain.delete(key),
  getAllKeys: async () => [...mockPlain.keys()],
}));
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockSecure.get(key) ?? null,
  setItemAsync: async (key: string, text: string) => void mockSecure.set(key, text),
  deleteItemAsync: async (key: string) => void mockSecure.delete(key),
}));

// Has to run first: it needs an empty plain map beside a secure one that already holds a token.
test('a new installation forgets the session that the phone kept', async () => {
  mockSecure.set('token', 'old');
  expect(await phone.getItem('token')).toBeNull();
});

test('on phones no secret lies in plain storage, and every record still has its token', async () => {
  const user = { id: 7, token: 'secret-1' };
  // The token is quoted twice because the persisted slice keeps each field as JSON, while
  // `userData` holds the bare token.
  const slice = JSON.stringify({ id: '7', token: '"secret-1"' });
  await phone.setItem('token', user.token);
  await phone.saveToAsyncStorage('userData', user);
  await phone.setItem('persist:userDataReducer', slice);
  await phone.setItem('transferPassword', 'secret-2');
  await phone.setItem('appleUserData_001.a', 'secret-3');

  // All three values share the word "secret", so one search through the joined texts covers them.
  expect([...mockPlain.values()].join()).not.toContain('secret');
  expect(await phone.getFromAsyncStorage('userData')).toEqual(user);
  expect(await phone.multiGet(['persist:userDataReducer', 'transferPassword'])).toEqual([slice, 'secret-2']);

  await phone.removeItem('token');
  // The record comes back without a token once the separate entry is gone, so the token was not
  // part of the stored record.
  expect(await phone.getFromAsyncStorage('userData')).toEqual({ id: 7 });
});

test('of two quick writes on a phone the later one stays', async () => {
  const write = jest.spyOn(plainStorage, 'setItem');
  // Only the first write is slow. Were both sent at once, "Kiruna" would land 10 ms after "Oslo"
  // and stay.
  write.mockImplementationOnce(async (key, text) => {
    await new Promise((resolve) => setTimeout(resolve, 10));
    mockPlain.set(key, text as string);
  });
  const writes = [phone.setItem('city', 'Kiruna'), phone.setItem('city', 'Oslo')];
  expect(await phone.getItem('city')).toBe('Oslo');
  await Promise.all(writes);
  expect(mockPlain.get('city')).toBe('Oslo');
});

test('what an iPhone can’t read before its first unlock is read when the app is seen', async () => {
  await phone.setItem('token', 'mine');
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  // Fails once only, so a second attempt finds "mine" in the map.
  jest.spyOn(SecureStore, 'getItemAsync').mockRejectedValueOnce(new Error('Interaction is not allowed'));
  const token = phone.getItem('token');
  // Lets the failing read happen while the page still counts as hidden.
  await new Promise((resolve) => setTimeout(resolve));

  visibility.mockReturnValue('visible');
  document.dispatchEvent(new Event('visibilitychange'));
  expect(await token).toBe('mine');
});

test.each([
  ['browser', browser],
  ['phone', phone],
])('on a %s, what is absent or no JSON reads as null', async (_name, storage) => {
  await storage.setItem('broken', '{');
  expect(await storage.getFromAsyncStorage('broken')).toBeNull();
  expect(await storage.getFromAsyncStorage('absent')).toBeNull();
  expect(await storage.getAllKeys()).toContain('broken');
});
