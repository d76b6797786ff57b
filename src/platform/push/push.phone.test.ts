import { Platform } from 'react-native';
import Client from 'pushy-react-native';
import { requestNotifications } from 'react-native-permissions';

import type * as push from '.';

jest.mock('pushy-react-native', () => ({
  __esModule: true,
  default: {
    isRegistered: async () => true,
    listen: jest.fn(),
    setNotificationIcon: jest.fn(),
    setNotificationListener: jest.fn(),
    setNotificationClickListener: jest.fn(),
    toggleInAppBanner: jest.fn(),
    toggleMethodSwizzling: jest.fn(),
  },
}));
jest.mock('react-native-permissions', () => ({
  checkNotifications: async () => ({ status: 'granted' }),
  requestNotifications: jest.fn(),
}));

const isIOS = Platform.OS === 'ios';

/** What the app hears of the notification that launched it, and of a later one. */
async function launch() {
  let platform!: typeof push;
  jest.isolateModules(() => {
    platform = jest.requireActual<typeof push>('.');
  });
  const heard: unknown[] = [];
  platform.setPushListeners({
    onMessage: async (message) => void heard.push(`${message} received`),
    onTap: (message) => heard.push(`${message} tapped`),
  });
  const report = (message: string) => {
    void jest.mocked(Client.setNotificationListener).mock.lastCall?.[0](message);
    jest.mocked(Client.setNotificationClickListener).mock.lastCall?.[0](message);
  };
  jest.mocked(Client.listen).mockImplementationOnce(() => report('first'));
  await platform.startPush();
  await new Promise((resolve) => setTimeout(resolve));
  report('second');
  return heard;
}

test('a notification that is tapped to launch an iPhone’s app isn’t shown again', async () => {
  expect(await launch()).toEqual([
    ...(isIOS ? [] : ['first received']),
    'first tapped',
    'second received',
    'second tapped',
  ]);
});

test('an iPhone asks for its own token at each start, as a backup holds another phone’s', async () => {
  jest.mocked(requestNotifications).mockClear();
  await launch();
  expect(requestNotifications).toHaveBeenCalledTimes(isIOS ? 1 : 0);
});
