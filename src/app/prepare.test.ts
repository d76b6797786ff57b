import { store } from '@/store/store';

import { chooseArea, prepareApp } from './prepare';

jest.mock('@/navigation/preload', () => ({ loadFirstScreen: jest.fn() }));
jest.mock('@/theme/fonts', () => ({ loadFonts: jest.fn() }));

test('the app opens in the area of the session', async () => {
  localStorage.setItem('token', 'x');
  localStorage.setItem('API', 'https://branch.example/Server');
  expect(await prepareApp()).toBe('https://branch.example/Server');
  expect(await chooseArea()).toBe('RootStack');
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

test('the password of a private link is gone at the next start', async () => {
  localStorage.setItem('transferPassword', 'art');
  await prepareApp();
  expect(localStorage.getItem('transferPassword')).toBeNull();
});

test('the app opens although nothing can be read', async () => {
  jest.spyOn(Storage.prototype, 'getItem').mockImplementation(() => {
    throw new Error('denied');
  });
  expect(await prepareApp()).toBeNull();
  expect(await chooseArea()).toBe('AuthStack');
});
