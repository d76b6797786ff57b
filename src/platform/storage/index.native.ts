import * as SecureStore from 'expo-secure-store';
// SQLite, because Android's usual AsyncStorage can write a queue of thousands of artworks but not read it back.
import storage from 'expo-sqlite/kv-store';
import { AppState } from 'react-native';

import { untilSeen } from '../in-sight/until-seen';
import { jsonStorage } from './json-storage';
import { holdsToken, withoutToken, withToken } from './session-token';

const TOKEN = 'token';
const isSecret = (key: string) =>
  key === TOKEN || key === 'transferPassword' || key.startsWith('appleUserData_');

// iOS keeps the secure store when the app is deleted. A new installation must not restore the old session.
const INSTALLED = 'installed';
let forgettingOldSession: Promise<void> | undefined;

async function forgetOldSession() {
  if (await storage.getItem(INSTALLED)) return;
  await Promise.all([SecureStore.deleteItemAsync(TOKEN), SecureStore.deleteItemAsync('transferPassword')]);
  await storage.setItem(INSTALLED, 'yes');
}

const withoutOldSession = () =>
  (forgettingOldSession ??= forgetOldSession().catch((error) => {
    forgettingOldSession = undefined;
    throw error;
  }));

// Readable while the phone is locked, because a push message can start the app then.
const OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

async function getSecret(key: string) {
  await withoutOldSession();
  return SecureStore.getItemAsync(key);
}

async function setSecret(key: string, text: string) {
  await withoutOldSession();
  await SecureStore.setItemAsync(key, text, OPTIONS);
}

/** The last write of each key. Both storages finish concurrent writes in any order. */
const writes = new Map<string, Promise<void>>();

function writeInTurn(key: string, write: () => Promise<void>): Promise<void> {
  const before = writes.get(key);
  const writing = before ? before.then(write, write) : write();
  writes.set(key, writing);
  return writing.finally(() => {
    if (writes.get(key) === writing) writes.delete(key);
  });
}

async function read(key: string): Promise<string | null> {
  if (isSecret(key)) return getSecret(key);
  const text = await storage.getItem(key);
  if (text === null || !holdsToken(key)) return text;
  const token = await getSecret(TOKEN);
  return token ? withToken(key, text, token) : text;
}

export async function getItem(key: string): Promise<string | null> {
  await writes.get(key)?.catch(() => undefined);
  try {
    return await read(key);
  } catch (error) {
    if (AppState.currentState !== 'background') throw error;
    // A push message can start the app before an iPhone's first unlock, which makes everything readable. Without an
    // answer, the app would take the person for signed out.
    await untilSeen();
    return read(key);
  }
}

export async function setItem(key: string, text: string): Promise<void> {
  await writeInTurn(key, () =>
    isSecret(key) ? setSecret(key, text) : storage.setItem(key, holdsToken(key) ? withoutToken(text) : text),
  );
}

export async function removeItem(key: string): Promise<void> {
  await writeInTurn(key, () => (isSecret(key) ? SecureStore.deleteItemAsync(key) : storage.removeItem(key)));
}

export async function multiGet(keys: string[]): Promise<(string | null)[]> {
  return Promise.all(keys.map(getItem));
}

/** Phones have no other tabs that could replace the session. */
export const watchSession = (_onLost: () => void) => undefined;

export async function getAllKeys(): Promise<string[]> {
  return storage.getAllKeys();
}

export const { getFromAsyncStorage, saveToAsyncStorage } = jsonStorage(getItem, setItem);
