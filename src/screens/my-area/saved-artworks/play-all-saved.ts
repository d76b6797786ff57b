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

/** In milliseconds: lets the player load the new queue before its sheet opens. */
const OPENING_DELAY = 250;

/**
 * Plays all saved works in the app, including those that the list hasn't loaded yet. If the user has left the
 * page meanwhile, they are only added to the queue.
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
