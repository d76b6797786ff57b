/*
 * Checks that a text which localStorage refuses can still be read, replaced and removed, with a
 * map in place of the IndexedDB module. All steps use one key, so each starts from what the
 * previous one left in either store.
 */
import { getItem, removeItem, setItem } from '.';

const mockTexts = new Map<string, string>();
jest.mock('./large-texts', () => ({
  readLarge: async (key: string) => mockTexts.get(key) ?? null,
  writeLarge: async (key: string, text: string) => void mockTexts.set(key, text),
  removeLarge: async (key: string) => void mockTexts.delete(key),
}));

const ROOM = 100;

test('what the browser’s storage refuses is kept all the same', async () => {
  // Taken before the spy replaces it, since texts of up to 100 characters must still reach the
  // real storage.
  const store = Storage.prototype.setItem;
  jest.spyOn(Storage.prototype, 'setItem').mockImplementation(function (this: Storage, key, text) {
    if (text.length > ROOM) throw new DOMException('Full', 'QuotaExceededError');
    store.call(this, key, text);
  });
  const [long, longer] = ['a'.repeat(ROOM + 1), 'b'.repeat(ROOM + 2)];

  await setItem('queue', 'short');
  await setItem('queue', long);
  expect(await getItem('queue')).toBe(long);

  // A quick small write wins over a large one that began before it.
  await Promise.all([setItem('queue', longer), setItem('queue', 'short again')]);
  expect(await getItem('queue')).toBe('short again');

  await setItem('queue', longer);
  await removeItem('queue');
  expect(await getItem('queue')).toBeNull();
  // A null read alone could hide a large text that was left behind.
  expect(mockTexts.size).toBe(0);
});
