/** What a member shows on their own page. Nothing after a failure. */
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { syncFavorites, syncSubscriptions } from '@/store/sync-own-lists';

import { page, readLists } from './pages';
import { synced } from './synced';

export async function getArtworks(
  userId: number,
  limit = 0,
  offset = 0,
  load = 1,
): Promise<Artwork[] | undefined> {
  const path = page('/portfolioArtworks/getPortfolioByUser', limit, offset, load);
  return synced((await readLists(path, { userId })).artworks, syncFavorites);
}

export interface MemberChannels {
  artcasts: Channel[];
  catalogs: Channel[];
}

export async function getChannels(
  userId: number,
  limit = 0,
  offset = 0,
  load = 2,
): Promise<MemberChannels | undefined> {
  const path = page('/channels/getChannelsByUser', limit, offset, load);
  const channels = synced((await readLists(path, { userId })).channels, syncSubscriptions);
  return (
    channels && {
      artcasts: channels.filter(({ type }) => type === 'AC'),
      catalogs: channels.filter(({ type }) => type === 'CT'),
    }
  );
}
