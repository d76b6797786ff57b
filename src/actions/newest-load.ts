import { store } from '@/store/store';

/**
 * For loads that can overlap. Each load calls the function that it gives when it starts, and asks the answer
 * before it writes: false once a newer load has started or another person has signed in.
 */
export function newestLoad() {
  let newest = 0;
  return () => {
    const load = ++newest;
    const { id } = store.getState().userData;
    return () => load === newest && store.getState().userData.id === id;
  };
}
