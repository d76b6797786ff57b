import { rememberSession } from '@/store/session';

/**
 * For loads that can overlap. Call the returned function when a load starts; it returns a check to call before
 * writing the result: false if a newer load has started or another user has signed in.
 */
export function newestLoad() {
  let newest = 0;
  return () => {
    const load = ++newest;
    const isInSession = rememberSession();
    return () => load === newest && isInSession();
  };
}
