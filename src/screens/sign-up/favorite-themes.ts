import { keepHomeLayout, readHomeLayout } from '@/actions/home-structure';
import { getAllThemes, getSubscribedThemes, subscribeToThemes, unsubscribeFromThemes } from '@/api/themes';
import type { ArtTheme } from '@/models/theme';
import { setThemes } from '@/store/art-metadata';
import { setSubscribedThemes } from '@/store/my-area';
import { store } from '@/store/store';

export const MIN_THEMES = 3;

/** Loads all themes and gives those to start with: the followed ones, or the first few. */
export async function loadThemesToStartWith(): Promise<ArtTheme[]> {
  const [themes, followed] = await Promise.all([getAllThemes(), getSubscribedThemes()]);
  if (themes?.length) store.dispatch(setThemes(themes));
  if (followed) store.dispatch(setSubscribedThemes(followed));
  const { artMetadata, myArea } = store.getState();
  return myArea.subscribedThemes.length ? myArea.subscribedThemes : artMetadata.themes.slice(0, MIN_THEMES);
}

const missingIn = (themes: ArtTheme[], others: ArtTheme[]) =>
  others.map(({ id }) => id).filter((id) => !themes.some((theme) => theme.id === id));

/** Follows these themes and no others. When that fails, the followed themes stay as they were. */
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

/** Has Home's layout at hand when the last steps are done. Home looks for it again when this fails. */
export async function prepareHome() {
  try {
    keepHomeLayout(await readHomeLayout());
  } catch {
    // Nothing here depends on it.
  }
}
