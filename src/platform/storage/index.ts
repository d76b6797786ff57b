/** Persistent storage on the device. On phones, secrets are in the secure store. */
import { jsonStorage } from './json-storage';
import { isSessionLost, keepSession } from './other-tabs';

export { watchSession } from './other-tabs';

// `localStorage` is limited to about five million characters, and blocks the app while it writes a long text. Long
// texts, and others that it refuses, go to IndexedDB, with this marker in their place.
const IN_DATABASE = '(in the database)';
const LONG = 1_000_000;
const database = () => import('./large-texts');

/** Never settles: this tab is about to reload, and the stored data is now another session's. */
const noAnswer = new Promise<never>(() => {});

/** The latest write of each key, so that a slower, earlier one doesn't replace it. */
const newestWrites = new Map<string, symbol>();

function writeShort(key: string, text: string): boolean {
  if (text.length > LONG) return false;
  try {
    window.localStorage.setItem(key, text);
    return true;
  } catch {
    return false;
  }
}

export async function getItem(key: string): Promise<string | null> {
  if (isSessionLost()) return noAnswer;
  const text = window.localStorage.getItem(key);
  return text === IN_DATABASE ? (await database()).readLarge(key) : text;
}

export async function setItem(key: string, text: string): Promise<void> {
  if (isSessionLost()) return noAnswer;
  const write = Symbol(key);
  newestWrites.set(key, write);
  const wasLarge = window.localStorage.getItem(key) === IN_DATABASE;
  if (!writeShort(key, text)) {
    const { writeLarge } = await database();
    await writeLarge(key, text);
    if (newestWrites.get(key) === write) window.localStorage.setItem(key, IN_DATABASE);
    return;
  }
  keepSession();
  if (wasLarge) await (await database()).removeLarge(key);
}

export async function removeItem(key: string): Promise<void> {
  if (isSessionLost()) return noAnswer;
  newestWrites.delete(key);
  const wasLarge = window.localStorage.getItem(key) === IN_DATABASE;
  window.localStorage.removeItem(key);
  keepSession();
  if (wasLarge) await (await database()).removeLarge(key);
}

export async function multiGet(keys: string[]): Promise<(string | null)[]> {
  return Promise.all(keys.map(getItem));
}

export async function getAllKeys(): Promise<string[]> {
  return Object.keys(window.localStorage);
}

export const { getFromAsyncStorage, saveToAsyncStorage } = jsonStorage(getItem, setItem);
