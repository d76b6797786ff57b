/*
 * Runs the real switchEnvironment with sign-out and restart mocked, once with a storage that
 * refuses the choice and once to see what localStorage holds at the moment of the restart.
 */
import { DEV_API, getAPI, PROD_API } from '@/environment/environment';
import { restartApp } from '@/platform/app-control';
import { setItem } from '@/platform/storage';
import { store } from '@/store/store';
import { setUserData } from '@/store/user-data';

import { logout } from './sign-out';
import { switchEnvironment } from './switch-environment';

jest.mock('./sign-out');
jest.mock('@/platform/app-control');
jest.mock('@/platform/storage', () => {
  const real = jest.requireActual('@/platform/storage');
  // Still makes the real change, but 50 ms late: a restart that doesn't wait for it would come
  // first, and the last test would notice.
  const slowly = (change: (...change: string[]) => Promise<void>) =>
    jest.fn(async (...args: string[]) => {
      await new Promise((resolve) => setTimeout(resolve, 50));
      await change(...args);
    });
  return { ...real, setItem: slowly(real.setItem), removeItem: slowly(real.removeItem) };
});

const switchToDev = () => switchEnvironment(DEV_API, '#FC3D03', jest.fn());

beforeEach(() => {
  localStorage.clear();
  jest.mocked(restartApp).mockReset();
  store.dispatch(setUserData({ id: 7 }));
});

test('a choice that can not be stored changes nothing but the session', async () => {
  // Only the first write fails. With sign-out mocked, that is the one that stores the choice.
  jest.mocked(setItem).mockRejectedValueOnce(new Error('The storage is full'));
  await expect(switchToDev()).rejects.toThrow('full');
  expect(restartApp).not.toHaveBeenCalled();
  expect(getAPI()).toBe(PROD_API);
  expect(logout).toHaveBeenCalledWith('#FC3D03', expect.anything());
});

test('the app restarts only when the choice is stored and the old data are gone', async () => {
  let kept = {};
  jest.mocked(restartApp).mockImplementation(async () => {
    // A copy, since localStorage itself can go on changing. Any key left over would make toEqual
    // fail.
    kept = { ...localStorage };
  });
  await switchToDev();
  expect(kept).toEqual({ API: DEV_API, restart: 'true' });
});
