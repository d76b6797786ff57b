import type { CurrentDisplay } from '@/store/remote';
import { store, type RootState } from '@/store/store';

type Id = NonNullable<CurrentDisplay['id']>;

/**
 * Reads data of the steered display. If the value in the store (`held`) changes during the request, the response may
 * be older than that change, so it is read again. Returns undefined if the request fails or another display has been
 * selected.
 */
export async function readForCurrent<Reply>(
  read: (id: Id) => Promise<Reply | undefined>,
  held: (state: RootState) => unknown,
): Promise<Reply | undefined> {
  const { id } = store.getState().remote.current;
  if (id === undefined) return undefined;
  const before = held(store.getState());
  const reply = await read(id);
  if (reply === undefined || store.getState().remote.current.id !== id) return undefined;
  return held(store.getState()) === before ? reply : readForCurrent(read, held);
}
