/** IndexedDB, for texts that are too large for `localStorage`. */
const STORE = 'texts';
/** Characters per record: writing in parts keeps the app responsive. */
const PART = 500_000;

/**
 * Holds the one connection that all reads and writes share, from the first call on.
 */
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

/** Resolves when the transaction has completed. */
async function run(mode: IDBTransactionMode, act: (store: IDBObjectStore) => void): Promise<void> {
  const transaction = (await open()).transaction(STORE, mode);
  act(transaction.objectStore(STORE));
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () =>
      reject(transaction.error ?? new Error('The browser refused to store a text.'));
  });
}

/**
 * Records have the key [key, start], and IndexedDB sorts array keys element by element. The range
 * therefore takes every offset of one text and no other text, in ascending order: 1,200,000
 * characters lie at 0, 500000 and 1000000.
 */
const partsOf = (key: string) => IDBKeyRange.bound([key, 0], [key, Infinity]);

export async function readLarge(key: string): Promise<string | null> {
  let parts: IDBRequest<string[]> | undefined;
  await run('readonly', (store) => (parts = store.getAll(partsOf(key))));
  // The result can be read here because `run` waits for the transaction to complete. An empty text
  // has no records, so it reads as null, just like an absent one.
  return parts?.result.join('') || null;
}

export const writeLarge = (key: string, text: string) =>
  run('readwrite', (store) => {
    // Without this, a shorter text would keep the tail of the longer one before it. Both steps
    // share a transaction, so an abort brings the old text back.
    store.delete(partsOf(key));
    const writeFrom = (start: number) => {
      if (start >= text.length) return;
      const part = store.put(text.slice(start, start + PART), [key, start]);
      // Requesting the next part inside the callback keeps the transaction open; it would complete
      // once no request was pending.
      part.onsuccess = () => writeFrom(start + PART);
    };
    writeFrom(0);
  });

export const removeLarge = (key: string) => run('readwrite', (store) => store.delete(partsOf(key)));
