import {
  getCollectedArtworks,
  getCollections,
  getConsigned,
  getPortfolio,
  getPurchasedArtworks,
  getTransferredArtworks,
  getVault,
  getWishlist,
} from '@/api/own-content';
import type { PageSource } from '@/hooks/pager';

import { type ContentItem, keyOf } from './channel-content';

/** An item under a name that no other has, also among works and sets of one id. */
export interface ListedItem {
  id: string;
  item: ContentItem;
}

const PORTFOLIO = [getPortfolio, getConsigned, getCollections];
const VAULT = [getCollectedArtworks, getPurchasedArtworks, getTransferredArtworks, getVault];

/** Where the items of a chip come from; without a chip, all that the person has. */
export function getSources(chip: string | undefined, withPortfolio: boolean): PageSource<ContentItem>[] {
  if (chip === 'portfolio') return PORTFOLIO;
  if (chip === 'vault') return VAULT;
  return chip === 'favorites' ? [getWishlist] : [...(withPortfolio ? PORTFOLIO : []), ...VAULT, getWishlist];
}

/**
 * Makes several lists one, each read to its end before the next begins. Every page brings something new, unless there
 * is nothing more; from offset 0 all begins anew.
 */
export function chained(sources: PageSource<ContentItem>[]): PageSource<ListedItem> {
  const begin = () => ({ source: 0, offset: 0, known: new Set<string>() });
  let progress = begin();

  return async (limit, offset, load) => {
    if (!offset) progress = begin();
    // A page that is overtaken by a new beginning counts on with its own numbers.
    const place = progress;
    const page: ListedItem[] = [];
    while (page.length < limit && place.source < sources.length) {
      const items = await sources[place.source](limit, place.offset, load);
      if (!items) return page.length ? page : undefined;
      if (!items.length) {
        place.source += 1;
        place.offset = 0;
        continue;
      }
      place.offset += items.length;
      for (const item of items) {
        const id = keyOf(item);
        if (!place.known.has(id)) page.push({ id, item });
        place.known.add(id);
      }
    }
    return page;
  };
}
