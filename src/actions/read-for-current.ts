import type { CurrentDisplay } from '@/store/remote';
import { store, type RootState } from '@/store/store';

type Id = NonNullable<CurrentDisplay['id']>;

/**
 * Reads something of the steered display. Displays act and report in their own time, so a reply that left before the
 * latest change of what it is compared with (`held`) is out of date: then it is read again. Nothing without an
 * answer, or once another display is steered.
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
