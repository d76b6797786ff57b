import { createArtwork, createChannel } from '@/view-models/testing/records';

import { readRecord, readRecords } from './records';

const sent = (record: unknown) => record as never;
const broken = [null, 7, 'text', {}, { id: null }, { id: '' }].map(sent);

test('what is no record costs its own place, in the lists of channels and sets too', () => {
  const set = { id: 3, name: 'Set', artworks: [null, createArtwork({ id: 4 })] };
  const channel = { ...createChannel(), artworks: [...broken, createArtwork()], collections: [null, set] };
  expect(readRecords('channel', [...broken, sent(channel)])).toEqual([
    createChannel({
      artworks: [createArtwork()],
      collections: [{ ...set, artworks: [createArtwork({ id: 4 })] }],
    }),
  ]);
  expect(readRecord('theme', sent({ name: 'No id' }))).toBeUndefined();
});

test('what screens count on is there', () => {
  expect(readRecord('artwork', sent({ id: 1, title: 7, artist: null, visible: true }))).toMatchObject({
    title: '',
    artist: { display_name: '' },
    file_metadata: {},
    visible: true,
  });
  expect(readRecord('set', sent({ id: 1, artworks: null }))).toEqual({ id: 1, name: '', artworks: [] });
  expect(readRecord('channel', sent({ id: 1 }))).not.toHaveProperty('artworks');
});

test('only a list can be empty', () => {
  expect(readRecords('artwork', [])).toEqual([]);
  expect([undefined, null, {}, 'text'].map((list) => readRecords('artwork', sent(list)))).toEqual(
    Array(4).fill(undefined),
  );
});
