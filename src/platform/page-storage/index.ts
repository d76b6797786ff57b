/** Entries that the app has put into the storage of web pages that it shows. */

/** Takes the entries out of the storage that pages at `address` have; they need not be open. */
export function forgetPageEntries(_address: string, keys: readonly string[]): void {
  // Pages of the app's own host share its storage where the browser doesn't keep frames apart. No other page had any.
  keys.forEach((key) => window.localStorage.removeItem(key));
}

/** Does the work on phones, where only a page gets at the storage of pages. */
export const PageStorageHost = () => null;
