/*
 * Narrows or reorders search results for one chip. The cases are tried in turn: no chip, a sorting
 * key, an artist, a set, and last a part of the collection looked up by key. Sorting works on a
 * copy, so the array passed in keeps its order; without a chip that same array is returned.
 */
import type { ArtworkSet } from '@/models/artwork';
import type { FilterChip } from '@/models/my-area-filters';

import type { SearchEntry } from './search-index';

/**
 * Lets ` JaneDoe` and `Jane Doe` match as one artist.
 */
const withoutSpaces = (text: string) => text.replace(/\s+/g, '');

type Order = (a: SearchEntry, b: SearchEntry) => number;

// Not `localeCompare`: on Android it creates a collator for each comparison, which takes a second for a few hundred names.
const { compare } = new Intl.Collator();

const byName: Order = (a, b) => compare(a.name ?? '', b.name ?? '');
/** Items without a date come last in both directions. */
const byDate =
  (direction: 1 | -1): Order =>
  ({ created: a = '' }, { created: b = '' }) =>
    a && b ? direction * (Number(a > b) - Number(a < b)) : Number(!a) - Number(!b);

const ORDERS: Partial<Record<FilterChip['key'], Order>> = {
  sortByAlphabetically: byName,
  // Swapping the arguments, unlike reversing a sorted list, leaves entries with equal names in the
  // order in which they were found.
  sortByReverseAlphabetical: (a, b) => byName(b, a),
  sortByOldest: byDate(1),
  sortByNewest: byDate(-1),
};

type Part = (artwork: SearchEntry, userId?: number | null) => boolean | undefined;

const isUploadedBy: Part = ({ uploader }, userId) => uploader?.user_id === userId;

const PARTS: Partial<Record<FilterChip['key'], Part>> = {
  consigned: ({ is_consignee }) => is_consignee,
  portfolio: isUploadedBy,
  // The user's own uploads count as collected even without `is_added`.
  collected: (artwork, userId) => artwork.is_added || isUploadedBy(artwork, userId),
  purchased: ({ is_purchased }) => is_purchased,
  transferred: ({ is_accepted, is_loaned, is_rented }) => is_accepted || is_loaned || is_rented,
};

interface Choice {
  chip: FilterChip | null;
  sets: ArtworkSet[];
  userId?: number | null;
}

/** Filters or sorts the results by the chosen chip. */
export function applyChip<Item extends SearchEntry>(found: Item[], { chip, sets, userId }: Choice): Item[] {
  if (!chip) return found;
  const order = ORDERS[chip.key];
  if (order) return [...found].sort(order);
  if (chip.type === 'artist') {
    const name = withoutSpaces(chip.value ?? '');
    return found.filter(({ artist }) => withoutSpaces(artist?.display_name ?? '') === name);
  }
  if (chip.type === 'set') {
    const byId = new Map(found.map((item) => [item.id, item]));
    const set = sets.find(({ id }) => id === chip.key);
    // Walks the set and not the results, so the set's order wins and works that the search didn't
    // find drop out: a set of 33 and 31, with only 31 and 32 found, gives 31.
    return (set?.artworks ?? []).flatMap(({ id }) => byId.get(id) ?? []);
  }
  // A key without an entry in PARTS shows nothing, as the undefined result rejects each work.
  return found.filter((artwork) => PARTS[chip.key]?.(artwork, userId));
}

export const isSorting = (chip: FilterChip | null): boolean => chip?.type === 'sorting';
