import { getUserData } from '@/api/own-content';
import { readSentJson } from '@/platform/sent-json';
import { saveToAsyncStorage } from '@/platform/storage';
import { store } from '@/store/store';
import { setUserRestricted } from '@/store/user-data';

import { refreshUser } from './refresh-user';

jest.mock('@/api/own-content', () => ({ getUserData: jest.fn() }));

test('a fresh record renews everything but the filter that the person has chosen here', async () => {
  await saveToAsyncStorage('userData', { id: 1, url: 'ada', token: 'key' });
  store.dispatch(setUserRestricted('ALL'));
  (getUserData as jest.Mock).mockResolvedValue({ id: 1, city: 'Oslo', titles: ['3'], restricted: 'A' });
  await refreshUser();
  expect(store.getState().userData).toMatchObject({
    city: 'Oslo',
    title: '3',
    token: 'key',
    restricted: 'ALL',
  });

  // The next save of the profile would send the gaps back.
  for (const titles of [null, [null]]) {
    const json = async () => ({ id: 1, city: null, first_name: 'Ada', titles });
    (getUserData as jest.Mock).mockResolvedValue(await readSentJson({ json }));
    await refreshUser();
    const held = { city: 'Oslo', first_name: 'Ada', title: '3', titles: ['3'] };
    expect(store.getState().userData).toMatchObject(held);
  }
});
