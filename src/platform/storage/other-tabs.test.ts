/*
 * Checks `watchSession` against blocked storage and against a second tab, which is played by
 * direct writes to localStorage. The order of the tests matters: a lost session stays lost in the
 * module's state.
 */
import { getItem, removeItem, setItem, watchSession } from '.';

test('in browsers that block the storage the app still starts', () => {
  const storage = jest.spyOn(window, 'localStorage', 'get').mockImplementation(() => {
    throw new DOMException('Access is denied for this document.', 'SecurityError');
  });
  expect(() => watchSession(jest.fn())).not.toThrow();
  storage.mockRestore();
});

test('a tab that has lost its session to another one reads and writes nothing more', async () => {
  const onLost = jest.fn();
  localStorage.setItem('token', 'first');
  watchSession(onLost);
  // The tab's own changes of the token must not count as a loss, although the session was "first"
  // when watching began.
  await removeItem('token');
  await setItem('token', 'second');
  await setItem('city', 'Kiruna');
  expect(await getItem('token')).toBe('second');
  expect(onLost).not.toHaveBeenCalled();

  // Written by the other tab, before the storage event arrives.
  localStorage.setItem('token', "somebody else's");
  const settled = jest.fn();
  void getItem('token').then(settled);
  void setItem('city', 'Oslo').then(settled);
  void removeItem('token').then(settled);
  window.dispatchEvent(new StorageEvent('storage', { key: 'token' }));
  // Promises that never settle can't be awaited, so the test gives them 10 ms to prove otherwise.
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(settled).not.toHaveBeenCalled();
  expect(onLost).toHaveBeenCalledTimes(1);
  expect({ ...localStorage }).toEqual({ token: "somebody else's", city: 'Kiruna' });
});
