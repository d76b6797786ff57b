/** What the app keeps on the device between starts. On phones, secrets lie in the secure store. */
import { jsonStorage } from './json-storage';

export async function getItem(key: string): Promise<string | null> {
  return window.localStorage.getItem(key);
}

export async function setItem(key: string, text: string): Promise<void> {
  window.localStorage.setItem(key, text);
}

export async function removeItem(key: string): Promise<void> {
  window.localStorage.removeItem(key);
}

export async function multiGet(keys: string[]): Promise<(string | null)[]> {
  return Promise.all(keys.map(getItem));
}

export async function getAllKeys(): Promise<string[]> {
  return Object.keys(window.localStorage);
}

export const { getFromAsyncStorage, saveToAsyncStorage } = jsonStorage(getItem, setItem);
