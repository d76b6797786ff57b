import { isWhole, isWholeList, readSentJson } from '.';

const read = (text: string) => readSentJson<object>({ json: async () => JSON.parse(text) });

test('nulls in lists are left out, at any depth; fields without a value stay', async () => {
  expect(await read('[null, { "a": [1, null, [null]], "b": null }, null]')).toEqual([
    { a: [1, []], b: null },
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
