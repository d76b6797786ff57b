/** What belongs to the signed-in person: works, sets, channels, and the members they follow. */
import type { ApiResponse, ServiceMessage } from '@/models/api-response';
import type { Artwork, ArtworkSet } from '@/models/artwork';
import { uniqueById } from '@/models/by-id';
import type { Channel, ChannelType } from '@/models/channel';
import type { Member, User } from '@/models/member';
import { syncFavorites, syncSubscriptions, withChangesSince } from '@/store/sync-own-lists';

import { isServiceFailure } from './auth-fetch';
import { page, readList, type Lists } from './pages';
import { get, post } from './post';
import { readRecords } from './records';
import { says } from './reply';
import { synced } from './synced';

// Lists are undefined on failure; an empty one means that there is nothing.

/** `readyOnlyArtworks` leaves out works that can't be played yet. */
const listOf =
  <Key extends 'artworks' | 'collections'>(key: Key, path: string) =>
  (limit = 15, offset = 0, load = 1, readyOnlyArtworks = false): Promise<Lists[Key]> =>
    readList(key, page(path, limit, offset, load), { json: { readyOnlyArtworks } });

export const getPortfolio = listOf('artworks', '/portfolioArtworks/getPortfolioByUser');
export const getConsigned = listOf('artworks', '/artworks/getConsignedByUser');
export const getCollections = listOf('collections', '/collections/getCollectionsByUser');
export const getCollectedArtworks = listOf('artworks', '/collectorArtworks/getCollectedArtworksByUser');
export const getPurchasedArtworks = listOf('artworks', '/signedArtworks/getPurchasedArtworksByUser');
export const getTransferredArtworks = listOf('artworks', '/artworks/getTransferredArtworks');
export const getVault = listOf('collections', '/collections/getVaultCollectionsByUser');

export async function getWishlist(limit = 15, offset = 0, load = 1): Promise<Artwork[] | undefined> {
  const path = page('/artworkWishlists/getWishlistArtworksByUser', limit, offset, load);
  return synced(withChangesSince('wishlist', limit, readList('artworks', path)), syncFavorites);
}

const OWN = '/channels/getChannelsByUser';
const ADDED = '/channels/getSubscribedChannelsByUser';

const channelsOf =
  (path: string, type?: ChannelType) =>
  (limit = 15, offset = 0, load = 2): Promise<Channel[] | undefined> =>
    readList('channels', page(path, limit, offset, load), { type });

export const getArtcasts = channelsOf(OWN, 'AC');
export const getCatalogs = channelsOf(OWN, 'CT');

const addedChannels =
  (key: 'subscribedArtcasts' | 'subscribedCatalogs', type: ChannelType): typeof getArtcasts =>
  (limit = 15, offset, load) =>
    withChangesSince(key, limit, channelsOf(ADDED, type)(limit, offset, load));

export const getSubscribedArtcasts = addedChannels('subscribedArtcasts', 'AC');
export const getSubscribedCatalogs = addedChannels('subscribedCatalogs', 'CT');

export const getSubscribedChannels = (limit?: number, offset?: number, load?: number, type?: ChannelType) =>
  channelsOf(ADDED, type)(limit, offset, load);

export const getChannels = (limit?: number, offset?: number, load?: number) =>
  synced(channelsOf(OWN)(limit, offset, load), syncSubscriptions);

/** A work can be in several lists and sets: keeps its first occurrence. */
const joined = (artworks: Artwork[][], sets: ArtworkSet[]) =>
  uniqueById([...artworks, ...sets.map((set) => set.artworks ?? [])].flat());

type Full = [artworks: Artwork[], sets: ArtworkSet[]];

/** All works of the vault, and its sets; undefined when a part can't be read. */
export async function getFullVault(): Promise<Full | undefined> {
  const [collected, purchased, transferred, sets] = await Promise.all([
    getCollectedArtworks(0),
    getPurchasedArtworks(0),
    getTransferredArtworks(0),
    getVault(0),
  ]);
  if (!collected || !purchased || !transferred || !sets) return undefined;
  return [joined([collected, purchased, transferred], sets), sets];
}

/** All works of the portfolio, and its sets; undefined when a part can't be read. */
export async function getFullPortfolio(): Promise<Full | undefined> {
  const [portfolio, consigned, sets] = await Promise.all([
    getPortfolio(0),
    getConsigned(0),
    getCollections(0),
  ]);
  if (!portfolio || !consigned || !sets) return undefined;
  return [joined([portfolio, consigned], sets), sets];
}

export function getUserFollowings(limit = 0, offset = 0) {
  const reply = get<ApiResponse<Member[]>>(page('/users/getUserFollowings', limit, offset));
  const members = reply.then((answer) => readRecords('member', answer?.data));
  return withChangesSince('subscribedMembers', limit, members);
}

/** Whether the follower now follows them all. */
export async function followUser(followerId: number | string, memberIds: number[]): Promise<boolean> {
  const reply = await post('/users/followUser', {
    followerUserId: Number(followerId),
    ...Object.fromEntries(memberIds.map((id, index) => [`followingUserId[${index}]`, id])),
  });
  return says(reply, 'Success');
}

export async function unfollowUser(followerId: number | string, followingUserId: number): Promise<boolean> {
  const followerUserId = Number(followerId);
  return says(await post('/users/unfollowUser', { followerUserId, followingUserId }), 'Success');
}

/**
 * The person's own record, read from the service; `url` is the name in their address. Returns the service's
 * refusal when nobody has that name.
 */
export async function getUserData(url: string): Promise<User | ServiceMessage | undefined> {
  const reply = await post<ApiResponse<User>>('/users/getUserDetailsByUrl/', { url });
  if (isServiceFailure(reply)) return undefined;
  return reply?.message?.type === 'error' ? reply.message : reply?.data;
}

/** Turns the account's test mark on or off. Done when the reply's message says "successfully". */
export const updateTestAccount = (flag: 0 | 1) => post('/users/updateTestAccount', { test_account: flag });
