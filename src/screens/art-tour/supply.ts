/**
 * The sources of a tour's pages. Each call resolves to the next pages, to undefined if the request failed and
 * can be repeated, or to "end".
 */
import type { ArtTourPage, TourWork } from '@/models/art-tour-params';

export type Supply<Page = ArtTourPage> = () => Promise<Page[] | 'end' | undefined>;

/** One supply after the other. */
export function chain(...supplies: Supply[]): Supply {
  let current = 0;
  const next: Supply = async () => {
    if (current === supplies.length) return 'end';
    const pages = await supplies[current]();
    if (pages !== 'end') return pages;
    current += 1;
    return next();
  };
  return next;
}

/** Pages that are already loaded. */
export const held = (pages: ArtTourPage[]): Supply => {
  let isGiven = !pages.length;
  return async () => {
    if (isGiven) return 'end';
    isGiven = true;
    return pages;
  };
};

export const PAGE_SIZE = 5;

/** Pages through a list of the service from `start` on, without works that have been shown. */
export function pagedSupply(
  read: (limit: number, offset: number) => Promise<TourWork[] | undefined>,
  shown: ArtTourPage[] = [],
  start = 0,
): Supply {
  const known = new Set(shown.map((page) => 'id' in page && page.id));
  const received = new Set<TourWork['id']>();
  let offset = start;
  const next: Supply = async () => {
    const works = await read(PAGE_SIZE, offset);
    if (!works) return undefined;
    // A list that only repeats known items has ended, too.
    if (works.every(({ id }) => received.has(id))) return 'end';
    works.forEach(({ id }) => received.add(id));
    offset += works.length;
    const fresh = works.filter(({ id }) => !known.has(id));
    fresh.forEach(({ id }) => known.add(id));
    return fresh.length ? fresh : next();
  };
  return next;
}

/** Repeats the whole tour after its end. */
export function endless(supply: Supply): Supply {
  const all: ArtTourPage[] = [];
  let hasEnded = false;
  return async () => {
    const pages = hasEnded ? 'end' : await supply();
    if (pages !== 'end') {
      all.push(...(pages ?? []));
      return pages;
    }
    hasEnded = true;
    return all.length ? [...all] : 'end';
  };
}
