/*
 * Renders the warning with a mocked push platform and checks when it shows, when it registers the
 * phone and with which token. `open` sets the permission found on mount; `comeBack` stands for a
 * return to the app. The tokens differ, 'known' from `initPushy` and 'new' from `registerForPush`,
 * so an assertion tells which path was taken.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { AppState } from 'react-native';

import { initPushy, subscibeToNotificationsForUser } from '@/messaging/push/registration';
import { getPushPermission, type PushPermission, registerForPush } from '@/platform/push';
import { AppearanceProvider } from '@/theme/appearance';

import { RemoteNotificationWarning } from './remote-notification-warning';

jest.mock('@/platform/push');
// The rest of the module stays real, including `askForNotificationsPermission`, which the button
// test runs through.
jest.mock('@/messaging/push/registration', () => ({
  ...jest.requireActual('@/messaging/push/registration'),
  initPushy: jest.fn(),
  subscibeToNotificationsForUser: jest.fn(),
}));

const keepAlive = jest.fn();
let comeBack: () => void;

async function open(permission: PushPermission) {
  jest.mocked(getPushPermission).mockResolvedValue(permission);
  render(
    <AppearanceProvider>
      <RemoteNotificationWarning keepAlive={keepAlive} />
    </AppearanceProvider>,
  );
  // Lets the permission promise settle, since the warning is hidden until then.
  await act(async () => {});
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(initPushy).mockResolvedValue('known');
  jest.mocked(registerForPush).mockResolvedValue('new');
  // Keeps the component's own listener, so a test can fire the app state change itself.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    comeBack = () => listener('active');
    return { remove: jest.fn() } as never;
  });
});

test('with notifications on it shows nothing and registers nothing', async () => {
  await open('granted');
  expect(screen.queryByRole('alert')).toBeNull();
  expect(subscibeToNotificationsForUser).not.toHaveBeenCalled();
});

test('it goes when the person comes back from the settings with notifications on', async () => {
  await open('blocked');
  expect(screen.getByRole('button', { name: 'Go to Settings' })).toBeTruthy();
  expect(subscibeToNotificationsForUser).not.toHaveBeenCalled();

  jest.mocked(getPushPermission).mockResolvedValue('granted');
  await act(async () => comeBack());
  expect(screen.queryByRole('alert')).toBeNull();
  expect(keepAlive).toHaveBeenCalledTimes(1);
  expect(subscibeToNotificationsForUser).toHaveBeenCalledWith('known');
});

test('its button asks for the permission and registers the token', async () => {
  await open('denied');
  // Where `canRegisterUnasked` is true, mounting with 'denied' already subscribes with 'known'.
  // Clearing leaves only the call made by the button.
  jest.mocked(subscibeToNotificationsForUser).mockClear();
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Enable Notifications' })));
  expect(subscibeToNotificationsForUser).toHaveBeenCalledWith('new');
});
