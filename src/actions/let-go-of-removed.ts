import { type OwnLists, replaceOwnLists } from '@/store/my-area';
import { store } from '@/store/store';

interface Identified {
  id: number;
}

type Read = (limit: number, offset: number, load: number) => Promise<Identified[] | undefined>;

const PAGE_SIZE = 200;

/**
 * Lists of one's own only grow page by page. This reads on until each held record was `delivered`: the service's list
 * ends without those that were removed on another device. What was added here since it began stays.
 */
export async function letGoOfRemoved(key: keyof OwnLists, read: Read, delivered: Identified[] = []) {
  const held: Identified[] = store.getState().myArea[key];
  const missing = new Set(held.map(({ id }) => id));
  delivered.forEach(({ id }) => missing.delete(id));

  let offset = 0;
  let first: number | undefined;
  while (missing.size) {
    const page = await read(PAGE_SIZE, offset, 2);
    // Without an answer, or when the list begins anew, nobody knows.
    if (!page || (offset && page[0]?.id === first)) return;
    if (!page.length) break;
    first ??= page[0].id;
    page.forEach(({ id }) => missing.delete(id));
    offset += page.length;
  }
  if (!missing.size) return;
  const now: Identified[] = store.getState().myArea[key];
  store.dispatch(replaceOwnLists({ [key]: now.filter(({ id }) => !missing.has(id)) }));
}
