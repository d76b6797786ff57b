/*
 * Runs logout with a fake service while two of its steps fail, and checks that the others still
 * take effect. It looks at the navigation, the stored keys, the store, the browser's address, the
 * accent colour and the calls to the service. A second logout covers the case in which nothing
 * fails to be removed and the colour is already the default.
 */
import { fakeService } from '@/api/testing/fake-service';
import { signOutOfChat } from '@/platform/support-chat';
import { removeItem } from '@/platform/storage';
import { NavigationService } from '@/routes/navigation-service';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { logout } from './sign-out';

jest.mock('@/platform/support-chat');
jest.mock('@/platform/storage', () => {
  const real = jest.requireActual('@/platform/storage');
  return { ...real, removeItem: jest.fn(real.removeItem) };
});

test('every step runs, whichever fails; the device keeps its push token and its settings', async () => {
  const service = fakeService();
  const kept = { pushyToken: 'push-1', theme: '"dark"' };
  const session = { token: 't', userData: '{}', currentRemote: '{}', url: 'orvoart://artwork/1' };
  Object.entries({ ...kept, ...session }).forEach(([key, value]) => localStorage.setItem(key, value));
  // Only the first removal fails. That is the pending link, which logout removes before it calls
  // endSession, so 'url' is the key left over.
  jest.mocked(removeItem).mockRejectedValueOnce(new Error('The key is locked'));
  jest.mocked(signOutOfChat).mockRejectedValue(new Error('No chat'));
  const navigate = jest.spyOn(NavigationService, 'navigateWithoutBackAction');
  const changeAccentColor = jest.fn();
  store.dispatch(setUserData({ id: 7 }));
  window.history.replaceState(null, '', '/channel/7-blue?share=CODE');

  // Not awaited yet, so that the next check sees only what logout does synchronously.
  const ended = logout('#AE8946', changeAccentColor);
  // Must happen first: the store is cleared next, and open screens must not render without the user's data.
  expect(navigate).toHaveBeenCalledWith('Landing');
  await ended;

  // Only the key whose removal failed.
  expect(Object.keys(session).filter((key) => localStorage.getItem(key))).toEqual(['url']);
  expect(store.getState().userData.id).toBeUndefined();
  expect(localStorage).toMatchObject(kept);
  expect(window.location.href).not.toContain('CODE');
  expect(changeAccentColor).toHaveBeenCalledWith('#FC3D03');
  // The unregistration starts before endSession clears the token, so it comes first and still
  // carries 't'.
  const [unregistration, signOut] = service.calls;
  expect(unregistration.address).toContain('/users/unregisterRemoteForUser');
  expect(unregistration.headers['X-MyApiTokenHeader']).toBe('t');
  expect(signOut.address).toContain('/users/signOut');

  changeAccentColor.mockClear();
  await logout('#FC3D03', changeAccentColor);
  expect(localStorage.getItem('url')).toBeNull();
  expect(changeAccentColor).not.toHaveBeenCalled();
});
