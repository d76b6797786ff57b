/*
 * Drives the permission flow through the real platform layer, mocking only the permissions library
 * and the push client's registration. The system's check says "denied" throughout, so a "blocked"
 * can only come from how a request was answered. Outside Android, a "denied" permission leads
 * straight to registration without a request, hence the second set of expected values.
 */
import Client from 'pushy-react-native';
import { Platform } from 'react-native';
import { openSettings, requestNotifications } from 'react-native-permissions';

import { getPushPermission, requestPushPermission } from '@/platform/push';

import { askForNotificationsPermission } from './registration';

jest.mock('react-native-permissions', () => ({
  checkNotifications: async () => ({ status: 'denied' }),
  requestNotifications: jest.fn(),
  openSettings: jest.fn(),
}));

/** Returns how often the settings have opened, and what the app then knows. */
async function refuse({ isAsked, after = 0 }: { isAsked: boolean; after?: number }) {
  const now = Date.now();
  // The request answers "blocked" either way; what differs is whether the rationale ran and how
  // much time passed on the mocked clock.
  jest.mocked(requestNotifications).mockImplementationOnce(async (_, rationale) => {
    if (isAsked && typeof rationale === 'function') await rationale();
    jest.spyOn(Date, 'now').mockReturnValue(now + after);
    return { status: 'blocked', settings: {} };
  });
  await askForNotificationsPermission();
  return [jest.mocked(openSettings).mock.calls.length, await getPushPermission()];
}

test('the settings open for those whom Android no longer asks about notifications', async () => {
  jest.spyOn(Client, 'register').mockResolvedValue('token');
  const isAndroid = Platform.OS === 'android';
  expect(await refuse({ isAsked: false })).toEqual(isAndroid ? [1, 'blocked'] : [0, 'denied']);

  // The reset also drops an implementation that `refuse` queued but nothing used, as on iOS; it
  // would otherwise be consumed before the "granted" one.
  jest.mocked(requestNotifications).mockReset().mockResolvedValueOnce({ status: 'granted', settings: {} });
  await requestPushPermission();
  // `openSettings` isn't cleared in between, so the 1 is still the first call: a refusal right
  // after being asked opens nothing more.
  expect(await refuse({ isAsked: true })).toEqual(isAndroid ? [1, 'blocked'] : [0, 'denied']);
});

test('a tap beside the first question leads nowhere, since Android will ask again', async () => {
  jest.spyOn(Client, 'register').mockResolvedValue('token');
  jest.mocked(openSettings).mockClear();
  jest.mocked(requestNotifications).mockReset().mockResolvedValueOnce({ status: 'granted', settings: {} });
  await requestPushPermission();
  // The second press shows that the first was not remembered as a final refusal.
  for (let press = 0; press < 2; press++) {
    expect(await refuse({ isAsked: false, after: 3000 })).toEqual([0, 'denied']);
  }
});
