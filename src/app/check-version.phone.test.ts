import { PRE_API } from '@/environment/environment';
import { openUrl } from '@/platform/links';
import { systemAlert, type SystemAlertButton } from '@/platform/system-alert';

import { checkVersion } from './check-version';

jest.mock('@/platform/app-version', () => ({ appVersion: '1.14.11', buildNumber: '3' }));
jest.mock('@/platform/system-alert', () => ({ systemAlert: jest.fn() }));
jest.mock('@/platform/links', () => ({
  openUrl: jest.fn(async () => undefined),
}));

const alert = jest.mocked(systemAlert);
/**
 * Undefined when no alert was shown, which is what the first row of the table expects.
 */
const buttons = () => alert.mock.lastCall?.[2] as SystemAlertButton[];

/**
 * Both platforms get the same versions, so the result doesn't depend on which one the test runs
 * as.
 */
function publish(latestVersion: string, minimalSupportedVersion: string) {
  const versions = { latestVersion, minimalSupportedVersion, marketLink: 'https://market' };
  const file = { android: versions, ios: versions };
  global.fetch = jest.fn(async () => ({ ok: true, json: async () => file }) as Response);
}

beforeEach(() => alert.mockClear());

// Build 4 is newer than the installed build 3, so the second row offers an update. In the third,
// the oldest supported version equals the installed one, which is still enough to put it off. In
// the last, 1.15 is required and "Later" is gone.
test.each([
  ['1.14.11', '1.14.0', undefined],
  ['1.14.11.4', '1.14.0', 'Later,Update Now'],
  ['1.14.12', '1.14.11.3', 'Later,Update Now'],
  ['1.15', '1.15', 'Update Now'],
])('latest %s, supported from %s: %s', async (latest, supported, texts) => {
  publish(latest, supported);
  await checkVersion(null);
  expect(
    buttons()
      ?.map(({ text }) => text)
      .join(),
  ).toBe(texts);
});

test('the forced update comes back when it is answered', async () => {
  publish('1.15', '1.15');
  await checkVersion(PRE_API);
  expect(jest.mocked(fetch).mock.lastCall?.[0]).toContain('versions_pre.json');
  // The second alert must appear during the press itself, before the market link opens; the link
  // is expected only after a turn of the microtask queue.
  buttons()[0].onPress?.();
  expect(alert).toHaveBeenCalledTimes(2);
  await Promise.resolve();
  expect(openUrl).toHaveBeenCalledWith('https://market');
});

test('what cannot be read asks for nothing', async () => {
  // First a reply without any versions, then a request that fails: `checkVersion` must resolve
  // both times, without an alert.
  global.fetch = jest.fn(async () => ({ json: async () => ({}) }) as Response);
  await checkVersion(null);
  global.fetch = jest.fn(() => Promise.reject(new Error('offline')));
  await checkVersion(null);
  expect(alert).not.toHaveBeenCalled();
});
