import { isWhole, isWholeList, readEntries, readSentJson } from '.';

const read = (text: string) => readSentJson<object>({ json: async () => JSON.parse(text) });

test('nulls and {} in lists are left out, at any depth; fields without a value stay', async () => {
  expect(await read('[null, { "a": [1, {}, [null]], "b": null, "c": {} }, null]')).toEqual([
    { a: [1, []], b: null, c: {} },
  ]);
  expect(await read('null')).toBeNull();
});

test('what came with a gap is known', async () => {
  const { kept, cut } = (await read('{ "kept": [{ "inner": [null] }], "cut": [1, null] }')) as {
    kept: object[];
    cut: number[];
  };
  expect([kept, cut, null].map(isWholeList)).toEqual([true, false, false]);
  expect([kept, { cut }, { copied: { ...kept[0] } }, [{ a: null }]].map(isWhole)).toEqual([
    false,
    false,
    false,
    true,
  ]);
});

test('a list without those that can not be read is one with gaps, and stays so', () => {
  const even = (list: number[]) => readEntries(list, (entry) => (entry % 2 ? undefined : entry));
  expect([even([2, 4]), even([1, 2]), even(even([1, 2]))].map((list) => [list, isWholeList(list)])).toEqual([
    [[2, 4], true],
    [[2], false],
    [[2], false],
  ]);
});
