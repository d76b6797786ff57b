import type { Identified, PageSource } from './pager';

/**
 * Makes several lists one, each read to its end before the next begins. Every page brings something new, unless there
 * is nothing more; from offset 0 all begins anew.
 */
export function chained<Item extends Identified>(sources: PageSource<Item>[]): PageSource<Item> {
  const begin = () => ({ source: 0, offset: 0, known: new Set<Identified['id']>() });
  let progress = begin();

  return async (limit, offset, load) => {
    if (!offset) progress = begin();
    // A page that a new beginning overtakes counts on with its own numbers.
    const place = progress;
    const page: Item[] = [];
    while (page.length < limit && place.source < sources.length) {
      const items = await sources[place.source](limit, place.offset, load);
      if (!items) return page.length ? page : undefined;
      if (!items.length) {
        place.source += 1;
        place.offset = 0;
        continue;
      }
      place.offset += items.length;
      page.push(...items.filter(({ id }) => !place.known.has(id) && place.known.add(id)));
    }
    return page;
  };
}
