/** Favourite works, and the channels that the person added. */
import type { ApiResponse } from '@/models/api-response';
import type { Channel } from '@/models/channel';
import { isWholeList } from '@/platform/sent-json';

import { post } from './post';
import { isText, listOf } from './records';
import { isAccepted } from './reply';

/** `inWishlist` is the state after the toggle, absent when that failed; the id tells several toggles apart. */
export async function toggleFavorites(artworkId: number) {
  const reply = await post<ApiResponse & { inWishlist?: boolean }>('/artworks/toggleWishlist', { artworkId });
  return { ...reply, id: artworkId };
}

export type PlaylistEntry = Pick<Channel, 'name'> & Partial<Pick<Channel, 'id'>>;

/** The person's playlists that contain the work, for a warning; undefined when the list is incomplete. */
export async function containsArtworkInPlaylist(artworkId: number) {
  const path = '/artworkWishlists/wishlistArtworkExistsInChannel';
  const reply = await post<ApiResponse<PlaylistEntry[]>>(path, { artworkId });
  const playlists = listOf(reply?.data ?? [], ({ name }) => isText(name));
  return isAccepted(reply) && isWholeList(playlists) ? playlists : undefined;
}

/** One channel, or several at once after a sign-up. */
export const subscribeToChannel = (channelId?: number, onBoardingChannelsIds?: number[]) =>
  post(
    '/channelSubscriptions/subscribeToChannel',
    channelId ? { channelId } : { json: { onBoardingChannelsIds } },
  );

export const unsubscribeToChannel = (channelId: number) =>
  post('/channelSubscriptions/unsubscribeToChannel', { channelId });
