/** A database for texts that the browser's local storage has no room for. */
const STORE = 'texts';

let opening: Promise<IDBDatabase> | undefined;

function open(): Promise<IDBDatabase> {
  opening ??= new Promise((resolve, reject) => {
    const request = window.indexedDB.open('large-texts', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The browser gives no database.'));
  });
  // The next call tries again.
  opening.catch(() => (opening = undefined));
  return opening;
}

async function run<T>(mode: IDBTransactionMode, act: (store: IDBObjectStore) => IDBRequest<T>): Promise<T> {
  const transaction = (await open()).transaction(STORE, mode);
  const request = act(transaction.objectStore(STORE));
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () =>
      reject(transaction.error ?? new Error('The browser refused to store a text.'));
  });
}

export const readLarge = async (key: string) =>
  (await run<string | undefined>('readonly', (store) => store.get(key))) ?? null;
export const writeLarge = (key: string, text: string) => run('readwrite', (store) => store.put(text, key));
export const removeLarge = (key: string) => run('readwrite', (store) => store.delete(key));
