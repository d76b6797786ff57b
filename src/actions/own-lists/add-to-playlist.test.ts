import * as ownContent from '@/api/own-content';
import { fakeService } from '@/api/testing/fake-service';
import { showShortToast } from '@/platform/short-toast';
import { reset } from '@/store/reset';
import { store } from '@/store/store';
import { createArtwork, createChannel } from '@/view-models/testing/records';

import { addToPlaylist, createPlaylist } from './add-to-playlist';

jest.mock('@/platform/short-toast');

const playlist = createChannel({ id: 4, type: 'AC', name: 'Kitchen' });
const works = [7, 5].map((id) => createArtwork({ id }));
const savedIds = () => store.getState().myArea.wishlist.map(({ id }) => id);
const told = () => jest.mocked(showShortToast).mock.calls.map(([text]) => text);

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(reset());
});

it.each([
  ['taken', { json: { data: [7, 5], message: { type: 'success', text: 'Added' } } }, [7, 5], []],
  ['refused', { json: { message: { type: 'error', text: 'Not yours' } } }, [], ['Not yours']],
  ['lost', 'no reply', [], ['Some error happened']],
  ['unreadable', 'not JSON', [], ['Some error happened']],
] as const)('counts works as filed only when they were taken: %s', async (_, answer, saved, messages) => {
  const service = fakeService();
  service.answer(answer);
  expect(await addToPlaylist(playlist, works)).toBe(saved.length > 0);
  expect(savedIds()).toEqual(saved);
  expect(told()).toEqual(messages);
});

it('numbers the works of a new playlist in their order, and says when there is none', async () => {
  const service = fakeService();
  service.answer({ json: { data: [playlist] } });
  expect(await createPlaylist('Kitchen', works)).toBe(true);
  expect(JSON.parse(String(Object.fromEntries(service.calls[0].fields).json))).toMatchObject({
    name: 'Kitchen',
    aws: [
      { id: 7, order: 1 },
      { id: 5, order: 2 },
    ],
  });
  expect(savedIds()).toEqual([7, 5]);

  store.dispatch(reset());
  service.answer('no reply');
  expect(await createPlaylist('Kitchen', works)).toBe(false);
  expect([savedIds(), told()]).toEqual([[], ['Some error happened']]);
});

it.each([
  ['arrived', createChannel({ id: 9, name: 'Attic', artworks: [works[1]] }), 9],
  ['never arrived', createChannel({ id: 4, name: 'Attic', artworks: [createArtwork({ id: 1 })] }), undefined],
])('makes a playlist once, though the first answer got lost: the call %s', async (_, newest, channelId) => {
  const service = fakeService();
  service.answer('no reply');
  expect(await createPlaylist('Attic', works)).toBe(false);
  // Still offline: the check fails, so nothing is created.
  expect(await createPlaylist('Attic', works)).toBe(false);
  expect(service.calls).toHaveLength(2);

  jest.spyOn(ownContent, 'getArtcasts').mockResolvedValueOnce([newest]);
  service.answer({ json: { data: [newest] } });
  expect(await createPlaylist('Attic', works)).toBe(true);
  expect(JSON.parse(String(Object.fromEntries(service.calls[2].fields).json)).channelId).toBe(channelId);
});
