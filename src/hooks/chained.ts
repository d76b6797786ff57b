import type { Identified, PageSource } from './pager';

/** A delivered item, and where to read on after it. */
interface Step {
  id: Identified['id'];
  source: number;
  offset: number;
}

/**
 * Joins several lists into one, each read to its end before the next begins. Every page has new items until the end
 * is reached.
 */
export function chained<Item extends Identified>(sources: PageSource<Item>[]): PageSource<Item> {
  let steps: Step[] = [];
  let requests = 0;

  return async (limit, start, load) => {
    const request = ++requests;
    const before = steps.slice(0, start);
    const known = new Set(before.map(({ id }) => id));
    let { source, offset } = before.at(-1) ?? { source: 0, offset: 0 };
    /** By the current source. */
    let delivered = new Set(before.flatMap((step) => (step.source === source ? step.id : [])));
    const page: Item[] = [];
    const taken: Step[] = [];

    while (page.length < limit && source < sources.length) {
      const items = await sources[source](limit, offset, load);
      if (!items && !page.length) return undefined;
      if (!items) break;
      // A source that repeats itself has ended.
      if (items.every(({ id }) => delivered.has(id))) {
        source += 1;
        offset = 0;
        delivered = new Set();
        continue;
      }
      for (const item of items) {
        offset += 1;
        delivered.add(item.id);
        if (known.has(item.id)) continue;
        known.add(item.id);
        page.push(item);
        taken.push({ id: item.id, source, offset });
      }
    }
    const last = taken.at(-1);
    if (last) Object.assign(last, { source, offset });
    // A late response must not replace the steps of a newer request.
    if (request === requests) steps = [...before, ...taken];
    return page;
  };
}
