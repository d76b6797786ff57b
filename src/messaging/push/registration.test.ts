/*
 * Checks the token logic alone: push, analytics and alerts are automatic mocks, while storage is
 * real and emptied through `localStorage`. A mock without a value set in the test returns
 * undefined, which the flow treats as neither "denied" nor "blocked" and so goes straight on to
 * registering.
 */
import { changeUserProperties } from '@/platform/analytics';
import {
  getPushPermission,
  isRegisteredForPush,
  registerForPush,
  requestPushPermission,
} from '@/platform/push';
import { getItem, setItem } from '@/platform/storage';
import { systemAlert } from '@/platform/system-alert';

import { askForNotificationsPermission, initPushy } from './registration';

jest.mock('@/platform/analytics');
jest.mock('@/platform/push');
jest.mock('@/platform/system-alert');

beforeEach(() => {
  jest.resetAllMocks();
  window.localStorage.clear();
  // Has to follow the reset, which removes return values along with recorded calls.
  jest.mocked(registerForPush).mockResolvedValue('new');
});

it('keeps its token for as long as the push client knows it', async () => {
  await setItem('pushyToken', 'old');
  jest.mocked(isRegisteredForPush).mockResolvedValue(true);
  expect(await initPushy()).toBe('old');
  expect(registerForPush).not.toHaveBeenCalled();

  // "old" is still stored here, but a stored token counts only while the client is registered, so
  // a new one is fetched and overwrites it.
  jest.mocked(isRegisteredForPush).mockResolvedValue(false);
  expect(await initPushy()).toBe('new');
  expect(await getItem('pushyToken')).toBe('new');
  expect(changeUserProperties).toHaveBeenLastCalledWith({ set: { 'Remote ID': 'new' } });
});

// Both rounds register successfully; the permission read after that picks the callback, so
// `onFailure` gets a valid token too.
it('reports the token by whether the app may notify', async () => {
  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
  jest.mocked(getPushPermission).mockResolvedValue('denied');
  await askForNotificationsPermission(onSuccess, onFailure);
  expect(onFailure).toHaveBeenCalledWith('new');
  jest.mocked(getPushPermission).mockResolvedValue('granted');
  await askForNotificationsPermission(onSuccess, onFailure);
  expect(onSuccess).toHaveBeenCalledWith('new');
});

it.each(['granted', 'denied'] as const)('gives up a registration that fails (%s)', async (status) => {
  jest.mocked(registerForPush).mockRejectedValue(new Error('No push service'));
  jest.mocked(requestPushPermission).mockResolvedValue(status);
  await askForNotificationsPermission();
  // Each failure asks for the permission again, and only "granted" leads to another try: attempts
  // 1, 2 and 3 fail, then the alert comes. With "denied" the alert follows the first failure.
  expect(registerForPush).toHaveBeenCalledTimes(status === 'granted' ? 3 : 1);
  expect(systemAlert).toHaveBeenCalledWith('Registration failed', `\n status: ${status}`);
});
