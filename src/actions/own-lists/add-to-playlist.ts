/** Adds works to the user's own playlists. The service then counts them as saved, too. */
import { showAddToPlaylistToast, showCreatePlaylistToast } from '@/alerts/toast-presets';
import { getChannelData } from '@/api/content';
import { getWishlistCount } from '@/api/counters';
import { addAWsToChannel, createPlaylistChannel } from '@/api/editing';
import { getArtcasts } from '@/api/own-content';
import { isAccepted } from '@/api/reply';
import { logCreatePlaylist } from '@/messaging/analytics/content-events';
import type { ApiResponse } from '@/models/api-response';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { showShortToast } from '@/platform/short-toast';
import { setFavoritesCounter } from '@/store/content-counters';
import { addArtworksToWishlist } from '@/store/my-area';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { createOnce } from './create-once';
import { renewOwnChannels } from './renew-own-channels';

export const loadPlaylists = () => getArtcasts(0, 0, 2);

/**
 * Works in the user's own playlists count as saved. Reads the new total, because only the service knows which were
 * saved before.
 */
export async function keepFiled(artworks: Artwork[]) {
  store.dispatch(addArtworksToWishlist(artworks));
  const count = await getWishlistCount();
  if (count !== undefined) store.dispatch(setFavoritesCounter(count));
}

const sayItFailed = (reply: ApiResponse | undefined) =>
  showShortToast(reply?.message?.text || translate('alerts').someErrorHappened);

/** `artworks` must not contain duplicates. True if the service accepted them. */
export async function addToPlaylist(playlist: Channel, artworks: Artwork[]): Promise<boolean> {
  const reply = await addAWsToChannel(
    playlist.id,
    artworks.map(({ id }) => id),
  );
  if (!isAccepted(reply)) {
    sayItFailed(reply);
    return false;
  }
  void keepFiled(artworks);
  // Reading the playlist updates every copy of it in the app.
  void getChannelData(playlist.id, 1);
  showAddToPlaylistToast(playlist);
  return true;
}

/** Creates a playlist with these works, in this order and without duplicates. True if it was created. */
export async function createPlaylist(name: string, artworks: Artwork[]): Promise<boolean> {
  showCreatePlaylistToast(name);
  const aws = artworks.map(({ id }, index) => ({ id, order: index + 1 }));
  const reply = await createOnce({ type: 'AC', name, aws, cols: [] }, (channelId) =>
    createPlaylistChannel(name, aws, channelId),
  );
  logCreatePlaylist();
  if (!Array.isArray(reply?.data)) {
    sayItFailed(reply);
    return false;
  }
  if (reply.message?.text) showShortToast(reply.message.text);
  void keepFiled(artworks);

  const playlists = await renewOwnChannels('AC');
  if (playlists) showAddToPlaylistToast(playlists.find((playlist) => playlist.name === name) ?? playlists[0]);
  return true;
}
