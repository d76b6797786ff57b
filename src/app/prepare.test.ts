import { store } from '@/store/store';

import { prepareApp } from './prepare';

jest.mock('@/navigation/preload', () => ({ loadFirstScreen: jest.fn() }));
jest.mock('@/theme/fonts', () => ({ loadFonts: jest.fn() }));

test('the app opens in the area of the session', async () => {
  localStorage.setItem('token', 'x');
  localStorage.setItem('API', 'https://branch.example/Server');
  expect(await prepareApp()).toEqual({ area: 'RootStack', storedApi: 'https://branch.example/Server' });
});

test('the store belongs to the session, also where the app ended before it was written', async () => {
  localStorage.setItem('token', 'x');
  localStorage.setItem('userData', '{"id":7,"restricted":"M"}');
  await prepareApp();
  expect(store.getState().userData).toMatchObject({ id: 7, restricted: 'M' });
  localStorage.removeItem('token');
  await prepareApp();
  expect(store.getState().userData).toEqual({ restricted: 'T' });
});

test('the app opens although nothing can be read', async () => {
  jest.spyOn(Storage.prototype, 'getItem').mockImplementation(() => {
    throw new Error('denied');
  });
  expect(await prepareApp()).toEqual({ area: 'AuthStack', storedApi: null });
});
