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

/** An item with a unique id: a work and a set may have the same one. */
export interface ListedItem {
  id: string;
  item: ContentItem;
}

const listed =
  (source: PageSource<ContentItem>): PageSource<ListedItem> =>
  async (...page) =>
    (await source(...page))?.map((item) => ({ id: keyOf(item), item }));

const PORTFOLIO = [getPortfolio, getConsigned, getCollections].map(listed);
const VAULT = [getCollectedArtworks, getPurchasedArtworks, getTransferredArtworks, getVault].map(listed);
const SAVED = [listed(getWishlist)];

/** The sources of a chip's items; without a chip, those of all the user's content. */
export function getSources(chip: string | undefined, withPortfolio: boolean): PageSource<ListedItem>[] {
  if (chip === 'portfolio') return PORTFOLIO;
  if (chip === 'vault') return VAULT;
  return chip === 'favorites' ? SAVED : [...(withPortfolio ? PORTFOLIO : []), ...VAULT, ...SAVED];
}
