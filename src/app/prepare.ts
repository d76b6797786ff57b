import { applyStoredEnv } from '@/environment/environment';
import { loadFirstScreen } from '@/navigation/preload';
import { getItem } from '@/platform/storage';
import type { AreaName } from '@/routes/route-names';
import { persistor } from '@/store/store';
import { loadFonts } from '@/theme/fonts';

import { startCrashReporting } from './crash-reporting';

const slicesLoaded = () =>
  new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });

/** A device whose storage fails opens the app as on its first day. */
const orNull = <T>(reading: Promise<T>) => reading.catch(() => null);

export interface Preparation {
  area: AreaName;
  /** The text of the chosen environment; null for none. */
  storedApi: string | null;
}

/**
 * Everything that must be in force before a screen shows or a request leaves, so that a test environment's
 * token never reaches production. Gives the area to open, from the token as it is now.
 */
export async function prepareApp(): Promise<Preparation> {
  const [token, storedApi] = await Promise.all([
    orNull(getItem('token')),
    orNull(applyStoredEnv()),
    slicesLoaded(),
    loadFonts(),
  ]);
  startCrashReporting(storedApi);
  const area = token ? 'RootStack' : 'AuthStack';
  await loadFirstScreen(area);
  return { area, storedApi };
}
