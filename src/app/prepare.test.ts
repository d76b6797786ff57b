import { prepareApp } from './prepare';

jest.mock('@/navigation/preload', () => ({ loadFirstScreen: jest.fn() }));
jest.mock('@/theme/fonts', () => ({ loadFonts: jest.fn() }));

test('the app opens in the area of the session', async () => {
  localStorage.setItem('token', 'x');
  localStorage.setItem('API', 'https://branch.example/Server');
  expect(await prepareApp()).toEqual({ area: 'RootStack', storedApi: 'https://branch.example/Server' });
});

test('the app opens although nothing can be read', async () => {
  jest.spyOn(Storage.prototype, 'getItem').mockImplementation(() => {
    throw new Error('denied');
  });
  expect(await prepareApp()).toEqual({ area: 'AuthStack', storedApi: null });
});
