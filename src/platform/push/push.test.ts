import Client from 'pushy-react-native';

import { expectLaunchTap, registerForPush, startPush } from './index.native';

jest.mock('pushy-react-native', () => ({
  __esModule: true,
  default: {
    listen: jest.fn(),
    register: jest.fn(),
    setNotificationIcon: jest.fn(),
    toggleInAppBanner: jest.fn(),
    toggleMethodSwizzling: jest.fn(),
  },
}));
jest.mock('react-native-permissions', () => ({}));

const register = jest.mocked(Client.register);

it('listens once for each launch: the client would report the tap behind it again', async () => {
  for (const launches of [1, 2]) {
    expectLaunchTap();
    await startPush();
    await startPush();
    expect(Client.listen).toHaveBeenCalledTimes(launches);
  }
});

it('shares a registration that runs, and gives up one that stays without an answer', async () => {
  jest.useFakeTimers();
  register.mockReturnValueOnce(new Promise(() => {}));
  const calls = [registerForPush(), registerForPush()].map((call) => call.catch(() => 'none'));
  jest.runAllTimers();
  expect(await Promise.all(calls)).toEqual(['none', 'none']);
  expect(register).toHaveBeenCalledTimes(1);

  register.mockResolvedValueOnce('token');
  expect(await registerForPush()).toBe('token');
});
