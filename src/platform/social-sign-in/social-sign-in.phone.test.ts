import { NativeModules, Platform } from 'react-native';
import { request } from 'react-native-permissions';

import { openFacebookLogin } from './index';

jest.mock('react-native-permissions', () => ({
  ...jest.requireActual('react-native-permissions'),
  request: jest.fn(),
}));

test('Facebook opens only where its answer will tell who signs in', async () => {
  const logIn = jest.fn(async () => ({ isCancelled: false }));
  NativeModules.FBLoginManager.logInWithPermissions = logIn;
  jest.mocked(request).mockResolvedValue('blocked');
  expect(await openFacebookLogin()).toBe(Platform.OS === 'ios' ? 'needsTracking' : 'agreed');
  expect(logIn).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 0 : 1);
  jest.mocked(request).mockResolvedValue('granted');
  expect(await openFacebookLogin()).toBe('agreed');
});
