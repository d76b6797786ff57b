/**
 * The public catalogue: featured, latest and all works and channels, members, and recommendations. Lists are
 * undefined on failure.
 */
import type { ApiResponse } from '@/models/api-response';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import type { Member } from '@/models/member';
import { syncFavorites, syncSubscriptions } from '@/store/sync-own-lists';
import type { TooltipsState } from '@/store/tooltips';

import { toList } from './form';
import { listsIn, page, readList, type Lists } from './pages';
import { get } from './post';
import { isReply } from './reply';
import { synced, syncFavoritesOfEach } from './synced';

type Ids = number | string | (number | string)[];
/** True for portrait works only, false for the others only, null for all. */
type Portrait = boolean | null;

/** Channels only carry their works at load level 1. */
const syncLoadedFavorites = (load: number) => (load === 1 ? syncFavoritesOfEach : () => undefined);

/**
 * Builds a reader for one list of works. `pageSize` is only the default limit: `getArtworks()`
 * asks for 99 works from offset 0, `getLatestArtworks(5)` for 5.
 */
const artworksOf =
  (path: string, pageSize: number) =>
  async (
    limit = pageSize,
    offset = 0,
    load = 1,
    theme?: number | string | null,
    portrait: Portrait = null,
  ): Promise<Artwork[] | undefined> => {
    // `??` keeps false, which asks for works that aren't portrait, and turns only null into
    // undefined. With `||` false would be lost and mean the same as null. A theme of 0 or an empty
    // string counts as no theme.
    const fields = { portrait: portrait ?? undefined, theme: theme || undefined };
    return synced(readList('artworks', page(path, limit, offset, load), fields), syncFavorites);
  };

export const getArtworks = artworksOf('/artworks/getFeaturedArtworks', 99);
export const getLatestArtworks = artworksOf('/artworks/getRecentArtworks', 18);
export const getAllArtworks = artworksOf('/artworks/getMarketArtworks', 99);

const catalogsOf =
  (path: string) =>
  async (
    limit = 15,
    offset = 0,
    load = 1,
    theme?: number | string | null,
    portrait: Portrait = null,
  ): Promise<Channel[] | undefined> => {
    // `CT` selects catalogues. The path for featured channels also serves artcasts, which
    // `getFeaturedArtcastsByParams` requests with `AC`, so the type must be sent.
    const fields = { type: 'CT', theme: theme || undefined, portrait: portrait ?? undefined };
    return synced(readList('channels', page(path, limit, offset, load), fields), syncSubscriptions);
  };

export const getFeaturedCatalogsByParams = catalogsOf('/channels/getFeaturedChannels');
export const geAllCatalogsByParams = catalogsOf('/channels/getMarketChannels');
export const geLatestCatalogsByParams = catalogsOf('/channels/getRecentChannels');

/** Featured artcasts; `limitForArtworks` caps the works that come with each. */
export async function getFeaturedArtcastsByParams(
  theme?: number | string | null,
  portrait: Portrait = null,
  limit = 15,
  offset = 0,
  load = 1,
  limitForArtworks = 0,
): Promise<Channel[] | undefined> {
  // As with the theme, a `limitForArtworks` of 0 becomes undefined, so by default no cap is set.
  const channels = readList('channels', page('/channels/getFeaturedChannels', limit, offset, load), {
    type: 'AC',
    theme: theme || undefined,
    portrait: portrait ?? undefined,
    limitForArtworks: limitForArtworks || undefined,
  });
  // Favourites are synced at load level 1 only, since otherwise the channels may lack the works to
  // compare. Subscriptions concern the channels themselves and are synced at every level.
  return synced(channels, syncLoadedFavorites(load), syncSubscriptions);
}

/**
 * The nulls stand for any theme and any orientation. Arguments left out arrive as undefined, so
 * the defaults above apply: 15 artcasts from offset 0 at load level 1.
 */
export const getArtcasts = (limit?: number, offset?: number, load?: number, limitForArtworks?: number) =>
  getFeaturedArtcastsByParams(null, null, limit, offset, load, limitForArtworks);

/**
 * Builds a reader for a list of members. It uses a GET request at a fixed load level of 1, and
 * passes nothing through `synced`.
 */
const membersOf =
  (path: string) =>
  async (limit = 30, offset = 0): Promise<Member[] | undefined> =>
    listsIn(await get<ApiResponse<Lists>>(page(path, limit, offset, 1))).users;

/** Featured members. */
export const getMembers = membersOf('/users/getFeaturedUsers');
export const getAllMembers = membersOf('/users/getAllUsers');

const RECOMMENDATIONS = '/recommendation/getRecommendations';

/**
 * Builds a reader for recommended works; `byType` tells the service what kind of thing the ids
 * name. One id or several may be given, hence `toList` before they become `followedIds`.
 */
const recommendedArtworks =
  (byType: 'user' | 'category' | 'genre') =>
  async (ids: Ids, limit = 10, offset = 0): Promise<Artwork[] | undefined> => {
    const json = { type: 'artworks', byType, followedIds: toList(ids) };
    return synced(readList('artworks', page(RECOMMENDATIONS, limit, offset), { json }), syncFavorites);
  };

export const getRecommendedArtworksByUser = recommendedArtworks('user');
export const getRecommendedArtworksByCategory = recommendedArtworks('category');
export const getRecommendedArtworksByGenre = recommendedArtworks('genre');

/**
 * At the default load level of 2 no favourites are synced; callers that need them pass 1.
 */
export async function getRecommendedArtcastsByGenre(ids: Ids, limit = 10, offset = 0, load = 2) {
  const json = { type: 'artcasts', byType: 'genre', followedIds: toList(ids) };
  const channels = readList('channels', page(RECOMMENDATIONS, limit, offset, load), { json });
  return synced(channels, syncLoadedFavorites(load));
}

type CollectNotes = TooltipsState['collectTooltips'];

/** The notes above the lists of the market; empty when there are none, undefined on failure. */
export async function getCollectToltips(): Promise<CollectNotes | undefined> {
  const reply = await get<ApiResponse<{ discoverAreaTooltips?: CollectNotes }>>('/channels/getDataForMobile');
  // A failed call lacks `data` as well, so without `isReply` it would pass for an answer without
  // notes.
  return isReply(reply) ? (reply?.data?.discoverAreaTooltips ?? {}) : undefined;
}
