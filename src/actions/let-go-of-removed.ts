import { holdsId } from '@/models/by-id';
import { type OwnLists, replaceOwnLists } from '@/store/my-area';
import { store } from '@/store/store';

/**
 * Lists of one's own only grow page by page. Where the service counts fewer than one holds, something was removed on
 * another device: a read of the whole list tells what. What was added since that read began stays.
 */
export async function letGoOfRemoved<Key extends keyof OwnLists>(
  key: Key,
  count: number,
  readAll: () => Promise<{ id: number }[] | undefined>,
) {
  const before: { id: number }[] = store.getState().myArea[key];
  if (before.length <= count) return;
  const all = await readAll();
  if (!all) return;
  const delivered = new Set(all.map(({ id }) => id));
  const removed = before.filter(({ id }) => !delivered.has(id));
  if (!removed.length) return;
  const held: { id: number }[] = store.getState().myArea[key];
  store.dispatch(replaceOwnLists({ [key]: held.filter(({ id }) => !holdsId(removed, id)) }));
}
