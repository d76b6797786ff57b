/** Filing works in the person's own playlists. What lies in one of them is saved as well. */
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

/** What lies in one's own playlists is saved. Only the service knows how much of it was before. */
export async function keepFiled(artworks: Artwork[]) {
  store.dispatch(addArtworksToWishlist(artworks));
  const count = await getWishlistCount();
  if (count !== undefined) store.dispatch(setFavoritesCounter(count));
}

const sayItFailed = (reply: ApiResponse | undefined) =>
  showShortToast(reply?.message?.text || translate('alerts').someErrorHappened);

/** Each work once. True when the service took them. */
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
  // Everyone who holds the playlist hears what it holds now.
  void getChannelData(playlist.id, 1);
  showAddToPlaylistToast(playlist);
  return true;
}

/** Makes a playlist that holds the works, each once, in this order. True when it exists. */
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
