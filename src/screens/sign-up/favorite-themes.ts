import { keepHomeLayout, readHomeLayout } from '@/actions/home-structure';
import { getAllThemes, getSubscribedThemes, subscribeToThemes, unsubscribeFromThemes } from '@/api/themes';
import type { ArtTheme } from '@/models/theme';
import { setThemes } from '@/store/art-metadata';
import { setSubscribedThemes } from '@/store/my-area';
import { store } from '@/store/store';

export const MIN_THEMES = 3;

/** Loads all themes and returns the initial selection: the followed ones, or the first few. */
export async function loadThemesToStartWith(): Promise<ArtTheme[]> {
  const [themes, followed] = await Promise.all([getAllThemes(), getSubscribedThemes()]);
  if (themes?.length) store.dispatch(setThemes(themes));
  if (followed) store.dispatch(setSubscribedThemes(followed));
  const { artMetadata, myArea } = store.getState();
  return myArea.subscribedThemes.length ? myArea.subscribedThemes : artMetadata.themes.slice(0, MIN_THEMES);
}

const missingIn = (themes: ArtTheme[], others: ArtTheme[]) =>
  others.map(({ id }) => id).filter((id) => !themes.some((theme) => theme.id === id));

/** Follows exactly these themes. If that fails, the store keeps the old ones. */
export async function saveThemes(selection: ArtTheme[]): Promise<boolean> {
  const { subscribedThemes } = store.getState().myArea;
  const added = missingIn(subscribedThemes, selection);
  const removed = missingIn(selection, subscribedThemes);
  const results = await Promise.all([
    added.length === 0 || subscribeToThemes(added),
    removed.length === 0 || unsubscribeFromThemes(removed),
  ]);
  const isSaved = results.every(Boolean);
  if (isSaved) store.dispatch(setSubscribedThemes(selection));
  return isSaved;
}

/** Loads Home's layout during the last steps. If that fails, Home loads it itself. */
export async function prepareHome() {
  try {
    keepHomeLayout(await readHomeLayout());
  } catch {
    // Ignored: no step depends on it.
  }
}
