/** Words that people can begin an art tour or a search with. A load that fails leaves what is there. */
import { getSearchSuggestionsURL, readPublishedFile } from '@/api/configuration-files';
import { isText, listOf } from '@/api/records';
import { getSubscribedThemes } from '@/api/themes';
import { setSubscribedThemes } from '@/store/my-area';
import { setSearchSuggestions } from '@/store/search';
import { store } from '@/store/store';

/** Once until the app ends: people do well without them, so whoever needs them next may try again. */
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
