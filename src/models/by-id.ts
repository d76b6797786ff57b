interface Identified {
  id: number | string;
}

/** Keeps the first record of each id. Ids are compared strictly: 7 and "7" are different. */
export function uniqueById<T extends Identified>(list: T[]): T[] {
  const seen = new Set<Identified['id']>();
  return list.filter(({ id }) => !seen.has(id) && seen.add(id));
}

export const holdsId = (list: Identified[], id: Identified['id']) => list.some((record) => record.id === id);

export const withoutId = <T extends Identified>(list: T[], id: Identified['id']) =>
  list.filter((record) => record.id !== id);
