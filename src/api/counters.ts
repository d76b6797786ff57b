/** The sizes of the signed-in person's lists. A count that can't be read is undefined. */
import type { ApiResponse } from '@/models/api-response';
import type { ChannelType } from '@/models/channel';
import type { ContentCountersState } from '@/store/content-counters';

import { post } from './post';

type Count = number | undefined;

/** The service sends some of these as strings. */
const toCount = (sent: unknown): Count =>
  typeof sent === 'number' || (typeof sent === 'string' && /^\d+$/.test(sent)) ? Number(sent) : undefined;

async function readCounts<Key extends string>(path: string, fields?: Record<string, number>) {
  const counts = (await post<ApiResponse<Record<string, unknown>>>(path, fields))?.data;
  const entries = counts && Object.entries(counts).map(([key, count]) => [key, toCount(count)]);
  return entries && (Object.fromEntries(entries) as Partial<Record<Key, number>>);
}

export const getWishlistCount = async (): Promise<Count> =>
  (await readCounts<'wishlist'>('/artworks/getWishlistArtworksCount'))?.wishlist;

/** The counts of the vault's parts and their sum. */
export async function getVaultCount() {
  const counts = await readCounts<'collected' | 'purchased' | 'transferred'>('/artworks/getVaultCount', {
    includeCollections: 1,
    includeWishlist: 0,
  });
  const { collected = 0, purchased = 0, transferred = 0 } = counts ?? {};
  return counts && { ...counts, sum: collected + purchased + transferred };
}

/** The counts of the portfolio's parts and their sum. */
export async function getPortfolioCount() {
  const counts = await readCounts<'portfolio' | 'consigned'>('/artworks/getPortfolioCount', {
    includeCollections: 1,
  });
  const { portfolio = 0, consigned = 0 } = counts ?? {};
  return counts && { ...counts, sum: portfolio + consigned };
}

/** These paths reply with a bare number. */
const readNumber = async (path: string): Promise<Count> => toCount(await post<unknown>(path));

export const getSubscribedChannelsCount = (userId: number, type: ChannelType = 'AC') =>
  readNumber(`/channels/getSubscribedChannelsCount/${userId}/${type}`);

export const getCuratedChannelsCount = (userId: number, type: ChannelType = 'AC') =>
  readNumber(`/channels/getCuratedChannelsCount/${userId}/${type}`);

export const getUserFollowingsCount = async (userId: number): Promise<Count> =>
  (await readCounts<'followings'>(`/users/getUserFollowingsCount/${userId}`))?.followings;

/** Only the counts that could be read: the store keeps its values for the others. */
export async function getUserCounters(userId: number): Promise<Partial<ContentCountersState>> {
  const counts: Record<keyof ContentCountersState, Promise<Count>> = {
    favoritesCounter: getWishlistCount(),
    vaultCounter: getVaultCount().then((vault) => vault?.sum),
    portfolioCounter: getPortfolioCount().then((portfolio) => portfolio?.sum),
    subscribedArtcastsCounter: getSubscribedChannelsCount(userId, 'AC'),
    createdArtcastsCounter: getCuratedChannelsCount(userId, 'AC'),
    subscribedCatalogsCounter: getSubscribedChannelsCount(userId, 'CT'),
    createdCatalogsCounter: getCuratedChannelsCount(userId, 'CT'),
    membersCounter: getUserFollowingsCount(userId),
  };
  const entries = await Promise.all(
    Object.entries(counts).map(async ([counter, count]) => [counter, await count] as const),
  );
  return Object.fromEntries(entries.filter(([, count]) => count !== undefined));
}
