/** The genres that a person follows, which some screens call saved. */
import { subscribeToThemes, unsubscribeFromThemes } from '@/api/themes';
import { holdsId } from '@/models/by-id';
import type { ArtTheme } from '@/models/theme';
import { showShortToast } from '@/platform/short-toast';
import { systemAlert } from '@/platform/system-alert';
import { subscribeToTheme, unsubscribeFromTheme } from '@/store/my-area';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';

import { oneAtATime } from './one-at-a-time';

const changeOnce = oneAtATime();

const sayItFailed = () => showShortToast(translate('alerts').someErrorHappened);

async function unfollow(theme: ArtTheme, doneText: string) {
  if (!(await unsubscribeFromThemes([theme.id]))) return sayItFailed();
  store.dispatch(unsubscribeFromTheme(theme.id));
  showShortToast(doneText);
}

/** Follows the genre, or stops following it. Where people choose several in a row, `isQuiet` leaves out the toast. */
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

/** For the list of followed genres, where a removed one is gone from sight. */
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
