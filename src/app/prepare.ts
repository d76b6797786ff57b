import { applyStoredEnv } from '@/environment/environment';
import { loadFirstScreen } from '@/navigation/preload';
import type { User } from '@/models/member';
import { getFromAsyncStorage, getItem } from '@/platform/storage';
import type { AreaName } from '@/routes/route-names';
import { persistor, reset, store } from '@/store/store';
import { setUserData } from '@/store/user-data';
import { loadFonts } from '@/theme/fonts';

import { startCrashReporting } from './crash-reporting';

const slicesLoaded = () =>
  new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });

/**
 * The app may have ended after a session had begun or ended and before the store had written whose it is. `token` is
 * absent when nobody can tell whether there is one.
 */
async function matchStoreToSession(token: string | null | undefined) {
  const { id } = store.getState().userData;
  if (token === null && id) store.dispatch(reset());
  if (!token || id) return;
  const user = await getFromAsyncStorage<User>('userData');
  if (user) store.dispatch(setUserData(user));
}

/** A device whose storage fails opens the app as on its first day. */
const orNull = <T>(reading: Promise<T>) => reading.catch(() => null);

/**
 * Everything that must be in force before a screen shows or a request leaves, so that a test environment's
 * token never reaches production. Gives the text of the chosen environment; null for none.
 */
export async function prepareApp(): Promise<string | null> {
  const [token, storedApi] = await Promise.all([
    getItem('token').catch(() => undefined),
    orNull(applyStoredEnv()),
    slicesLoaded(),
    loadFonts(),
  ]);
  await matchStoreToSession(token);
  startCrashReporting(storedApi);
  return storedApi;
}

/** The area of the session as it is now, with its first screen at hand. */
export async function chooseArea(): Promise<AreaName> {
  const area = (await orNull(getItem('token'))) ? 'RootStack' : 'AuthStack';
  await loadFirstScreen(area);
  return area;
}
