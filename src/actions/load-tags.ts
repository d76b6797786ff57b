/** Suggestions to start an art tour or a search with. If a request fails, the existing ones are kept. */
import { getSearchSuggestionsURL, readPublishedFile } from '@/api/configuration-files';
import { isText, listOf } from '@/api/records';
import { getSubscribedThemes } from '@/api/themes';
import { setSubscribedThemes } from '@/store/my-area';
import { setSearchSuggestions } from '@/store/search';
import { store } from '@/store/store';

/** Loads them once per run of the app. After a failure the next caller tries again. */
export async function loadSuggestions() {
  if (store.getState().search.searchSuggestions.length) return;
  const file = await readPublishedFile<{ suggestions?: string[] }>(getSearchSuggestionsURL()).catch(
    () => undefined,
  );
  const suggestions = listOf(file?.suggestions, isText);
  if (suggestions) store.dispatch(setSearchSuggestions(suggestions));
}

export async function loadSubscribedThemes() {
  const themes = await getSubscribedThemes();
  if (themes) store.dispatch(setSubscribedThemes(themes));
}
