/*
 * Fills the three lists, makes each source fail in its own way and expects the state to be
 * unchanged.
 */
import { getAllCategories, getAllThemes } from '@/api/themes';
import { setCategories, setMoodsMoments, setThemes } from '@/store/art-metadata';
import { store } from '@/store/store';

import { loadCategories, loadMoodsMoments, loadThemes } from './load-art-metadata';

jest.mock('@/api/themes');

test('a load without an answer leaves what every screen chooses from', async () => {
  store.dispatch(setThemes([{ id: 1, name: 'Nature', thumbnail_path: '' }]));
  store.dispatch(setCategories([{ id: 1, code: 'PR', name: 'Prints' }]));
  store.dispatch(setMoodsMoments([{ id: 1, text: 'Blue Hour', thumbnailPath: '' }]));
  const held = store.getState().artMetadata;

  // Undefined means no answer; an empty list of themes would be stored.
  jest.mocked(getAllThemes).mockResolvedValue(undefined);
  jest.mocked(getAllCategories).mockResolvedValue(undefined);
  // The moods come from a published file, whose rejection loadMoodsMoments has to catch itself.
  global.fetch = jest.fn().mockRejectedValue(new Error('offline'));
  await Promise.all([loadThemes(), loadCategories(), loadMoodsMoments()]);
  expect(store.getState().artMetadata).toEqual(held);
});
