/*
 * Checks that a Google sign-in forgets the previous account before it asks, and that Facebook's
 * login stays closed on iOS without the tracking permission. The Google mock keeps its signed-in
 * account in `mockAccount`, which the test presets and `signOut` clears.
 */
import { NativeModules, Platform } from 'react-native';
import { request } from 'react-native-permissions';

import { askGoogle, openFacebookLogin } from './index';

jest.mock('react-native-permissions', () => ({
  ...jest.requireActual('react-native-permissions'),
  request: jest.fn(),
}));

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with "mock".
 */
let mockAccount: string | undefined;
jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure: jest.fn(),
    hasPlayServices: async () => true,
    signOut: async () => (mockAccount = undefined),
    // As on Android: people are only asked while nobody is signed in.
    signIn: async () => {
      // Keeps an account that is still signed in: without the `signOut` before it, the test would
      // get "before" instead of "chosen".
      mockAccount ??= 'chosen';
      return { type: 'success', data: { user: { id: mockAccount } } };
    },
    getTokens: async () => ({ accessToken: 'token' }),
  },
}));

test('Google asks who signs in, and never takes the person before', async () => {
  mockAccount = 'before';
  expect(await askGoogle({ webClientId: '', iosClientId: '' })).toMatchObject({ oid: 'chosen' });
});

test('Facebook opens only where its answer will tell who signs in', async () => {
  const logIn = jest.fn(async () => ({ isCancelled: false }));
  NativeModules.FBLoginManager.logInWithPermissions = logIn;
  // Anything but "granted" counts as a refusal on iOS; Android never asks, so there the login
  // opens both times.
  jest.mocked(request).mockResolvedValue('blocked');
  expect(await openFacebookLogin()).toBe(Platform.OS === 'ios' ? 'needsTracking' : 'agreed');
  expect(logIn).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 0 : 1);
  jest.mocked(request).mockResolvedValue('granted');
  expect(await openFacebookLogin()).toBe('agreed');
});
