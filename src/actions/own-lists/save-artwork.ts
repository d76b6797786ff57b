/** Saves artworks and removes them, for cards, menus, pages and players. */
import { showAddToFavoritesToast } from '@/alerts/toast-presets';
import { getArtworkOfLink, getChannelData } from '@/api/content';
import { containsArtworkInPlaylist, type PlaylistEntry, toggleFavorites } from '@/api/favorites';
import { logAddToWishlist, logRemoveFromWhishlist } from '@/messaging/analytics/content-events';
import { WISHLIST_ORIGINS } from '@/messaging/analytics/names';
import type { Artwork } from '@/models/artwork';
import { holdsId } from '@/models/by-id';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { rememberPlace } from '@/routes/place';
import { addArtworkToWishlist, removeArtworkFromWishlist } from '@/store/my-area';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';

import { oneAtATime } from '../timing/one-at-a-time';
import { switchTo } from '../timing/switch-to';

type Origin = (typeof WISHLIST_ORIGINS)[keyof typeof WISHLIST_ORIGINS];

/** Pages with a button that shows whether the work is saved. */
const SHOW_IT_THEMSELVES: Origin[] = [WISHLIST_ORIGINS.INFO_PAGE_CTA, WISHLIST_ORIGINS.ART_TOUR_CTA];

const changeOnce = oneAtATime();

const sayItFailed = () => showShortToast(translate('alerts').someErrorHappened);
const sayItStays = ({ title }: Artwork) =>
  showShortToast(fillIn(translate('toastMessages').stillSaved, { title }));

async function readIsSaved(artworkId: Artwork['id']) {
  const artwork = await getArtworkOfLink(artworkId);
  if (artwork && 'id' in artwork) return Boolean(artwork.in_wishlist);
  // The service returns no record for hidden works, which channels can still show: then the store decides.
  return artwork && holdsId(store.getState().myArea.wishlist, artworkId);
}

/**
 * Returns whether the service did it. Checks the current state first: removing a work by mistake would also remove it
 * from the user's playlists.
 */
const send = (artworkId: Artwork['id'], isSaved: boolean) =>
  switchTo(isSaved, {
    read: () => readIsSaved(artworkId),
    toggle: async () => (await toggleFavorites(artworkId)).inWishlist,
  });

/** Returns whether the work is saved now. */
async function saveQuietly(artwork: Artwork): Promise<boolean> {
  if (!(await send(artwork.id, true))) return false;
  store.dispatch(addArtworkToWishlist(artwork));
  return true;
}

async function save(artwork: Artwork, origin: Origin, disabledNavAction: boolean) {
  if (!(await saveQuietly(artwork))) return sayItFailed();
  logAddToWishlist(artwork, origin);
  showAddToFavoritesToast(disabledNavAction);
}

/** The service also takes the work out of the user's `playlists`. */
async function remove(artwork: Artwork, origin: Origin, playlists: PlaylistEntry[]) {
  if (!(await send(artwork.id, false))) return sayItFailed();
  logRemoveFromWhishlist(artwork, origin);
  store.dispatch(removeArtworkFromWishlist(artwork.id));
  // Reading a playlist updates every copy of it in the app.
  playlists.forEach(({ id }) => id && void getChannelData(id, 1));
  if (!SHOW_IT_THEMSELVES.includes(origin)) {
    showShortToast(translate('toastMessages').favoritesRemovedSuccess);
  }
}

/** Removing a saved work also removes it from the user's own playlists. */
function askToRemove({ title }: Artwork, playlists: PlaylistEntry[], onConfirm: () => void) {
  const { removeFromFavorites, warningMessage, resultMessage } = translate('alerts');
  const names = playlists.map(({ name }, index) => ` ${index + 1}) '${name}'`).join(',');
  systemAlert(removeFromFavorites, `“${title}”\n\n${warningMessage} \n ${names} \n\n ${resultMessage}`, [
    { text: translate('buttons').cancel, style: 'cancel' },
    { text: translate('buttons').ok, onPress: onConfirm },
  ]);
}

/** Saves a work or removes it, for signed-in users. With `disabledNavAction` the toast has no link. */
export const toggleSavedArtwork = (artwork: Artwork, origin: Origin, disabledNavAction = false) =>
  changeOnce(artwork.id, async () => {
    if (!holdsId(store.getState().myArea.wishlist, artwork.id)) {
      return save(artwork, origin, disabledNavAction);
    }
    const here = rememberPlace();
    const playlists = await containsArtworkInPlaylist(artwork.id);
    if (!playlists) return sayItFailed();
    if (!playlists.length) return remove(artwork, origin, playlists);
    if (!here()) return sayItStays(artwork);
    askToRemove(
      artwork,
      playlists,
      () => void changeOnce(artwork.id, () => remove(artwork, origin, playlists)),
    );
  });

/** Saves the works that aren't saved yet, with one toast for all. */
export async function saveArtworks(artworks: Artwork[]) {
  const results: boolean[] = [];
  const { wishlist } = store.getState().myArea;
  const unsaved = artworks.filter(({ id }) => !holdsId(wishlist, id));
  await Promise.all(
    unsaved.map((artwork) =>
      changeOnce(artwork.id, async () => void results.push(await saveQuietly(artwork))),
    ),
  );
  if (results.includes(true)) showAddToFavoritesToast();
  if (results.includes(false)) sayItFailed();
}
