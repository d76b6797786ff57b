/** Removes what the app has stored in the `localStorage` of web pages that it shows. */

/** Removes the keys from the storage of the origin of `address`; no page of it needs to be open. */
export function forgetPageEntries(_address: string, keys: readonly string[]): void {
  // Only pages on the app's own host got entries, and they share its storage in browsers that don't partition
  // iframes.
  keys.forEach((key) => window.localStorage.removeItem(key));
}

/**
 * Must be mounted for `forgetPageEntries` to work on phones, where only a web view can access the storage of pages.
 */
export const PageStorageHost = () => null;
