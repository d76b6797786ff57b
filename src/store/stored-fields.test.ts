import { createStoredFields } from './stored-fields';

const mockTexts = new Map<string, string>();
jest.mock('@/platform/storage/large-texts', () => ({
  readLarge: async (key: string) => mockTexts.get(key) ?? null,
  writeLarge: async (key: string, text: string) => void mockTexts.set(key, text),
  removeLarge: async (key: string) => void mockTexts.delete(key),
}));

const KEY = 'persist:test';
const works = (count: number) =>
  Array.from({ length: count }, (_, id) => ({
    id,
    title: `"Tide" ${id}\n`,
    sets: [{ id }],
    gone: undefined,
  }));
const queueOf = (count: number) => ({
  artworks: works(count),
  channels: [{ id: 1, artworks: works(2) }],
  none: [],
});

beforeEach(() => localStorage.clear());

test('a long field is written apart, and only when it has changed itself', async () => {
  const device = createStoredFields(KEY);
  const playlist = queueOf(20_000);
  await device.write({ playlist, current: 1 });
  const write = jest.spyOn(Storage.prototype, 'setItem');
  await device.write({ playlist, current: 2 });
  expect(write.mock.calls).toEqual([[KEY, expect.stringMatching(/^.{1,100}$/)]]);
  write.mockRestore();

  const later = createStoredFields(KEY);
  const fields = await later.read();
  expect(JSON.stringify(fields)).toBe(JSON.stringify({ playlist, current: 2 }));

  // A short field is stored in the record itself, and the long one's own entry is removed.
  await later.write({ ...fields, playlist: queueOf(1) });
  expect(Object.keys(localStorage)).toEqual([KEY]);
  expect(JSON.parse(localStorage[KEY] as string)).toEqual({
    playlist: JSON.stringify(queueOf(1)),
    current: '2',
  });
});

test('the newest state wins over one that takes longer, and a removal over both', async () => {
  const device = createStoredFields(KEY);
  void device.write({ playlist: queueOf(20_000) });
  void device.write({ playlist: queueOf(3) });
  await device.write({ playlist: queueOf(2) });
  expect(await createStoredFields(KEY).read()).toEqual(JSON.parse(JSON.stringify({ playlist: queueOf(2) })));

  void device.write({ playlist: queueOf(20_000) });
  await device.remove();
  expect(Object.keys(localStorage)).toEqual([]);
});
