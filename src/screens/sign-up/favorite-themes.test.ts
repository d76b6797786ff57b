/*
 * Checks how the initial selection is chosen and how a changed selection is saved. The API module
 * is mocked but the store is the real one, so the tests read the outcome from its state.
 */
import { getAllThemes, getSubscribedThemes, subscribeToThemes, unsubscribeFromThemes } from '@/api/themes';
import { setSubscribedThemes } from '@/store/my-area';
import { store } from '@/store/store';

import { loadThemesToStartWith, saveThemes } from './favorite-themes';

jest.mock('@/api/themes');

const THEMES = [1, 2, 3, 4, 5].map((id) => ({ id, name: `Theme ${id}`, thumbnail_path: '' }));
const [first, second, third, fourth] = THEMES;
const followed = () => store.getState().myArea.subscribedThemes;

// The resets also clear the call counts, which the counting test relies on, and the store is
// emptied because the tests share it.
beforeEach(() => {
  jest.mocked(getAllThemes).mockResolvedValue(THEMES);
  jest.mocked(subscribeToThemes).mockReset().mockResolvedValue(true);
  jest.mocked(unsubscribeFromThemes).mockReset().mockResolvedValue(true);
  store.dispatch(setSubscribedThemes([]));
});

test('starts with the followed themes, else with three', async () => {
  jest.mocked(getSubscribedThemes).mockResolvedValueOnce([]);
  expect(await loadThemesToStartWith()).toEqual([first, second, third]);
  jest.mocked(getSubscribedThemes).mockResolvedValueOnce([fourth]);
  expect(await loadThemesToStartWith()).toEqual([fourth]);

  // Unfollowed on another device.
  jest.mocked(getSubscribedThemes).mockResolvedValueOnce([]);
  // An empty answer is still an answer: it replaces the [fourth] held from the call before, and
  // the first three are suggested again.
  expect(await loadThemesToStartWith()).toEqual([first, second, third]);
  expect(followed()).toEqual([]);
});

test('tells the service of the differences only', async () => {
  store.dispatch(setSubscribedThemes([first, second]));
  expect(await saveThemes([second, third, fourth])).toBe(true);
  expect(subscribeToThemes).toHaveBeenCalledWith([3, 4]);
  expect(unsubscribeFromThemes).toHaveBeenCalledWith([1]);
  expect(followed()).toEqual([second, third, fourth]);

  // Selection and store are now equal, so both differences are empty and the counts stay at 1.
  await saveThemes(followed());
  expect(subscribeToThemes).toHaveBeenCalledTimes(1);
  expect(unsubscribeFromThemes).toHaveBeenCalledTimes(1);
});

test('a save that fails changes nothing here', async () => {
  store.dispatch(setSubscribedThemes([first]));
  // Nothing is removed here, so the refused subscription alone decides the result.
  jest.mocked(subscribeToThemes).mockResolvedValue(false);
  expect(await saveThemes([first, second, third])).toBe(false);
  expect(followed()).toEqual([first]);
});
