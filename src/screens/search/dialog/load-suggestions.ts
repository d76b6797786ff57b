import { getSearchSuggestionsURL, readPublishedFile } from '@/api/configuration-files';
import { setSearchSuggestions } from '@/store/search';
import { store } from '@/store/store';

/** Once until the app ends. Searching goes well without them, so the next opening of the dialog may try again. */
export async function loadSuggestions() {
  if (store.getState().search.searchSuggestions.length) return;
  const file = await readPublishedFile<{ suggestions?: string[] }>(getSearchSuggestionsURL()).catch(
    () => undefined,
  );
  if (file?.suggestions) store.dispatch(setSearchSuggestions(file.suggestions));
}
