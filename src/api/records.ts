/**
 * What the service sends is taken as it comes, save for what no screen could show: an entry without an id costs
 * its own card, never the list that it stands in.
 */
interface Identified {
  id: number | string;
  /** Channels and sets carry lists of their own. */
  artworks?: Identified[] | null;
  collections?: Identified[] | null;
}

function isIdentified(value: unknown): value is Identified {
  const id = (value as Partial<Identified> | null | undefined)?.id;
  return typeof id === 'number' || (typeof id === 'string' && id !== '');
}

/** The record, unless it is none. */
export function readRecord<Item>(record: Item | null | undefined): Item | undefined {
  if (!isIdentified(record)) return undefined;
  const { artworks, collections } = record;
  return {
    ...record,
    ...(artworks !== undefined && { artworks: readRecords(artworks) }),
    ...(collections !== undefined && {
      collections: readRecords(collections)?.map((set) => ({ ...set, artworks: set.artworks ?? [] })),
    }),
  };
}

/** The records of a list; nothing when the service sent no list, which is not the same as an empty one. */
export const readRecords = <Item>(list: Item[] | null | undefined): Item[] | undefined =>
  Array.isArray(list) ? list.flatMap((record: Item) => readRecord(record) ?? []) : undefined;
