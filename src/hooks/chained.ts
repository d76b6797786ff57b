import type { Identified, PageSource } from './pager';

/**
 * Joins several lists into one, each read to its end before the next begins. Every page has new items until the end
 * is reached; offset 0 starts again.
 */
export function chained<Item extends Identified>(sources: PageSource<Item>[]): PageSource<Item> {
  const begin = () => ({ source: 0, offset: 0, known: new Set<Identified['id']>() });
  let progress = begin();

  return async (limit, offset, load) => {
    if (!offset) progress = begin();
    // A restart replaces `progress`: a request that still runs keeps counting in its own.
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
