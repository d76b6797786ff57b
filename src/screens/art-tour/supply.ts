/**
 * Where a tour's pages come from. A supply gives the next ones whenever it is asked; nothing when the service
 * didn't answer, so that it can be asked again, and "end" when there are no more.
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

/** Pages that are there already. */
export const held = (pages: ArtTourPage[]): Supply => {
  let isGiven = !pages.length;
  return async () => {
    if (isGiven) return 'end';
    isGiven = true;
    return pages;
  };
};

export const PAGE_SIZE = 5;

/** Pages through a list of the service, from this place on, and leaves out what has been shown. */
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
    // A list that only repeats itself has come to its end too.
    if (works.every(({ id }) => received.has(id))) return 'end';
    works.forEach(({ id }) => received.add(id));
    offset += works.length;
    const fresh = works.filter(({ id }) => !known.has(id));
    fresh.forEach(({ id }) => known.add(id));
    return fresh.length ? fresh : next();
  };
  return next;
}

/** A tour that begins anew when everything was shown. */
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
