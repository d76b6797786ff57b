/** Lists of options for many screens. If a request fails, the existing list is kept. */
import { getMoodsAndMomentsURL, readPublishedFile } from '@/api/configuration-files';
import { getAllCategories, getAllThemes } from '@/api/themes';
import { type MoodOrMoment, setCategories, setMoodsMoments, setThemes } from '@/store/art-metadata';
import { store } from '@/store/store';

export async function loadThemes() {
  const themes = await getAllThemes();
  if (themes) store.dispatch(setThemes(themes));
}

export async function loadCategories() {
  const categories = await getAllCategories();
  if (categories) store.dispatch(setCategories(categories));
}

export async function loadMoodsMoments() {
  const file = await readPublishedFile<{ data?: MoodOrMoment[] }>(getMoodsAndMomentsURL()).catch(
    () => undefined,
  );
  // Entries without an id or a name can't be chosen.
  if (file?.data) store.dispatch(setMoodsMoments(file.data.filter(({ id, text }) => id && text)));
}
