import { applyStoredEnv } from '@/environment/environment';
import { loadFirstScreen } from '@/navigation/preload';
import type { User } from '@/models/member';
import { clearFilmCache } from '@/platform/film-cache';
import { getFromAsyncStorage, getItem, removeItem } from '@/platform/storage';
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
 * The app may have ended between a sign-in or sign-out and the update of the store: this brings the store in line
 * with the session. `token` is undefined if it couldn't be read.
 */
async function matchStoreToSession(token: string | null | undefined) {
  const { id } = store.getState().userData;
  if (token === null && id) store.dispatch(reset());
  if (!token || id) return;
  const user = await getFromAsyncStorage<User>('userData');
  if (user) store.dispatch(setUserData(user));
}

/** If the storage fails, the app opens as after a new installation. */
const orNull = <T>(reading: Promise<T>) => reading.catch(() => null);

/**
 * Everything that must be done before a screen is shown or a request is sent, so that a test environment's token
 * never reaches production. Returns the stored choice of environment; null for none.
 */
export async function prepareApp(): Promise<string | null> {
  const [token, storedApi] = await Promise.all([
    getItem('token').catch(() => undefined),
    orNull(applyStoredEnv()),
    slicesLoaded(),
    loadFonts(),
  ]);
  await matchStoreToSession(token);
  // Films of the last session. When it ended, some were still mounted, and kept ones can't be deleted then.
  if (token === null) await orNull(clearFilmCache());
  // A private link's page removes its password when it closes, but the app may have ended before.
  void orNull(removeItem('transferPassword'));
  startCrashReporting(storedApi);
  return storedApi;
}

/** The area for the current session, with the code of its first screen loaded. */
export async function chooseArea(): Promise<AreaName> {
  const area = (await orNull(getItem('token'))) ? 'RootStack' : 'AuthStack';
  await loadFirstScreen(area);
  return area;
}
