/** Filing works in the person's own playlists. What lies in one of them is saved as well. */
import { showAddToPlaylistToast, showCreatePlaylistToast } from '@/alerts/toast-presets';
import { addAWsToChannel, createPlaylistChannel } from '@/api/editing';
import { getArtcasts } from '@/api/own-content';
import { isAccepted } from '@/api/reply';
import { logCreatePlaylist } from '@/messaging/analytics/content-events';
import type { ApiResponse } from '@/models/api-response';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { showShortToast } from '@/platform/short-toast';
import { setCreatedArtcastsCounter } from '@/store/content-counters';
import { addArtworksToWishlist, setArtcasts } from '@/store/my-area';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

export const loadPlaylists = () => getArtcasts(0, 0, 2);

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
  store.dispatch(addArtworksToWishlist(artworks));
  showAddToPlaylistToast(playlist);
  return true;
}

/** Makes a playlist that holds the works, each once, in this order. True when it exists. */
export async function createPlaylist(name: string, artworks: Artwork[]): Promise<boolean> {
  showCreatePlaylistToast(name);
  const reply = await createPlaylistChannel(
    name,
    artworks.map(({ id }, index) => ({ id, order: index + 1 })),
  );
  logCreatePlaylist();
  if (!Array.isArray(reply?.data)) {
    sayItFailed(reply);
    return false;
  }
  if (reply.message?.text) showShortToast(reply.message.text);
  store.dispatch(addArtworksToWishlist(artworks));

  const playlists = await loadPlaylists();
  if (playlists?.length) {
    store.dispatch(setArtcasts(playlists));
    store.dispatch(setCreatedArtcastsCounter(playlists.length));
    // The newest comes first.
    showAddToPlaylistToast(playlists.find((playlist) => playlist.name === name) ?? playlists[0]);
  }
  return true;
}
