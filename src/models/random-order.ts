/** Shuffles the list in place and returns it; undefined for an empty list. */
export function getShuffledArray<Item>(list: Item[] | null | undefined): Item[] | undefined {
  if (!list?.length) return undefined;
  for (let unfixed = list.length; unfixed > 0; unfixed -= 1) {
    const chosen = Math.floor(Math.random() * unfixed);
    [list[chosen], list[unfixed - 1]] = [list[unfixed - 1], list[chosen]];
  }
  return list;
}

/** The numbers from `start` on in random order, used as offsets into a long list. */
export function generateRandomNumbersArray(count = 100, start = 1): number[] | undefined {
  return getShuffledArray(Array.from({ length: count }, (_, index) => start + index));
}
