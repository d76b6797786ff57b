import { getWishlist } from '@/api/own-content';
import { showShortToast } from '@/platform/short-toast';
import { rememberPlace } from '@/routes/place';
import { replaceOwnLists } from '@/store/my-area';
import { store } from '@/store/store';
import {
  addMultipleArtworksToPlaylist,
  setCollapsed,
  setCurrentVideo,
  setPaused,
} from '@/store/video-player';
import { translate } from '@/strings/translate';

/** The player takes up the new queue before it opens. */
const OPENING_DELAY = 250;

/**
 * Plays every saved work in the app, from the first one on; also those that the list hasn't loaded yet. For people who
 * have gone on meanwhile they only join the queue.
 */
export async function playAllSaved() {
  const here = rememberPlace();
  const artworks = await getWishlist(0);
  if (!artworks) return showShortToast(translate('alerts').someErrorHappened);

  store.dispatch(replaceOwnLists({ wishlist: artworks }));
  if (!artworks.length) return showShortToast(translate('subtitles').nothingToPlay);

  store.dispatch(addMultipleArtworksToPlaylist(artworks));
  if (!here()) return;
  store.dispatch(setCurrentVideo({ awID: artworks[0].id }));
  store.dispatch(setPaused(false));
  setTimeout(() => here() && store.dispatch(setCollapsed(false)), OPENING_DELAY);
}
