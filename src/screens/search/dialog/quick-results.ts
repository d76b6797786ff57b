import { searchArtcasts, searchArtworks, searchCatalogs, searchMembers } from '@/api/search';
import type { HitCounters } from '@/routes/route-params';

import type { Hit } from '../hits/describe-hit';

const PAGE = 8;

/** The first hits of each kind for one text. A kind whose request failed is absent. */
export interface QuickResults {
  query: string;
  artcasts?: Hit[];
  artworks?: Hit[];
  catalogs?: Hit[];
  members?: Hit[];
}

export async function findQuickly(query: string): Promise<QuickResults> {
  const [members, artcasts, catalogs, artworks] = await Promise.all([
    searchMembers(query),
    searchArtcasts(query),
    searchCatalogs(query),
    searchArtworks(query),
  ]);
  return {
    query,
    artcasts: artcasts?.map((data) => ({ type: 'artcast', data })),
    artworks: artworks?.map((data) => ({ type: 'artwork', data })),
    catalogs: catalogs?.map((data) => ({ type: 'catalog', data })),
    members: members?.map((data) => ({ type: 'member', data })),
  };
}

/** All of them, in the order in which they are shown. */
export const listHits = ({ artcasts, artworks, catalogs, members }: QuickResults): Hit[] =>
  [artcasts, artworks, catalogs, members].flatMap((hits) => hits ?? []);

export const hasNoAnswer = ({ artcasts, artworks, catalogs, members }: QuickResults) =>
  !artcasts && !artworks && !catalogs && !members;

/** A full page may be the first of many: "8+". */
const getCounter = (amount: number) => (amount < PAGE ? `${amount}` : `${amount}+`);

/** The number of hits of each kind, if known for this text. */
export function getCounters(results: QuickResults | undefined, query: string): HitCounters {
  if (results?.query !== query) return {};
  const count = (hits?: Hit[]) => hits && getCounter(hits.length);
  return {
    artworksCounter: count(results.artworks),
    artcastsCounter: count(results.artcasts),
    catalogsCounter: count(results.catalogs),
    membersCounter: count(results.members),
  };
}
