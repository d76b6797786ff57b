/** What a member shows on their own page. Undefined on failure. */
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { syncFavorites, syncSubscriptions } from '@/store/sync-own-lists';

import { page, readList } from './pages';
import { synced } from './synced';

/**
 * With the default limit of 0, asks for the member's whole portfolio rather than a page of it.
 */
export async function getArtworks(
  userId: number,
  limit = 0,
  offset = 0,
  load = 1,
): Promise<Artwork[] | undefined> {
  const path = page('/portfolioArtworks/getPortfolioByUser', limit, offset, load);
  return synced(readList('artworks', path, { userId }), syncFavorites);
}

export interface MemberChannels {
  artcasts: Channel[];
  catalogs: Channel[];
}

/**
 * Reads both kinds in one request without a type, so limit and offset apply to the mixed list, not
 * to artcasts or catalogs separately.
 */
export async function getChannels(
  userId: number,
  limit = 0,
  offset = 0,
  load = 2,
): Promise<MemberChannels | undefined> {
  const path = page('/channels/getChannelsByUser', limit, offset, load);
  const channels = await synced(readList('channels', path, { userId }), syncSubscriptions);
  // An empty array is truthy and gives two empty lists; only a failed read stays undefined. A
  // channel of another type lands in neither list.
  return (
    channels && {
      artcasts: channels.filter(({ type }) => type === 'AC'),
      catalogs: channels.filter(({ type }) => type === 'CT'),
    }
  );
}
