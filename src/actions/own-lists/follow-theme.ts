/** The genres that the user follows; some screens call them saved. */
import { subscribeToThemes, unsubscribeFromThemes } from '@/api/themes';
import { holdsId } from '@/models/by-id';
import type { ArtTheme } from '@/models/theme';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { subscribeToTheme, unsubscribeFromTheme } from '@/store/my-area';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { oneAtATime } from '../timing/one-at-a-time';

const changeOnce = oneAtATime();

const sayItFailed = () => showShortToast(translate('alerts').someErrorHappened);

async function unfollow(theme: ArtTheme, doneText: string) {
  if (!(await unsubscribeFromThemes([theme.id]))) return sayItFailed();
  store.dispatch(unsubscribeFromTheme(theme.id));
  showShortToast(doneText);
}

/**
 * Follows or unfollows the genre. `isQuiet` omits the toast after following, for screens where people choose several.
 */
export const toggleFollowedTheme = (theme: ArtTheme, isQuiet = false) =>
  changeOnce(theme.id, async () => {
    const { favoritesAddedSuccess, favoritesRemovedSuccess } = translate('toastMessages');
    if (holdsId(store.getState().myArea.subscribedThemes, theme.id)) {
      return unfollow(theme, favoritesRemovedSuccess);
    }
    if (!(await subscribeToThemes([theme.id]))) return sayItFailed();
    store.dispatch(subscribeToTheme(theme));
    if (!isQuiet) showShortToast(favoritesAddedSuccess);
  });

/** For the list of followed genres, where an unfollowed one disappears: asks first. */
export function askToUnfollowTheme(theme: ArtTheme) {
  const { removeItemFromFavorites, questionRemoveItem, questionRemoveGenre } = translate('alerts');
  const { toastUnsubscibeGenreSuccess } = translate('toastMessages');
  systemAlert(removeItemFromFavorites, questionRemoveItem + theme.name + questionRemoveGenre, [
    { text: translate('buttons').cancel, style: 'cancel' },
    {
      text: translate('buttons').remove,
      style: 'destructive',
      onPress: () => void changeOnce(theme.id, () => unfollow(theme, toastUnsubscibeGenreSuccess)),
    },
  ]);
}
