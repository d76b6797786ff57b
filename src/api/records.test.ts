import { readRecord, readRecords } from './records';

test('what is no record costs its own place, in the lists of channels and sets too', () => {
  const broken = [null, 7, 'text', {}, { id: null }, { id: '' }];
  const channel = {
    id: 1,
    artworks: [...broken, { id: 2 }],
    collections: [null, { id: 3, artworks: [null, { id: 4 }] }, { id: 5, artworks: null }],
  };
  expect(readRecords<unknown>([...broken, channel, { id: 'text' }])).toEqual([
    {
      id: 1,
      artworks: [{ id: 2 }],
      collections: [
        { id: 3, artworks: [{ id: 4 }] },
        { id: 5, artworks: [] },
      ],
    },
    { id: 'text' },
  ]);
  expect(readRecord({ title: 'No id' })).toBeUndefined();
});

test('only a list can be empty', () => {
  expect(readRecords([])).toEqual([]);
  expect([undefined, null, {}, 'text'].map((list) => readRecords(list as never))).toEqual(
    Array(4).fill(undefined),
  );
});
