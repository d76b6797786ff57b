import { applyStoredEnv } from '@/environment/environment';
import { loadFirstScreen } from '@/navigation/preload';
import { getItem } from '@/platform/storage';
import type { AreaName } from '@/routes/route-names';
import { persistor } from '@/store/store';
import { loadFonts } from '@/theme/fonts';

import { startCrashReporting } from './crash-reporting';

function slicesLoaded(): Promise<void> {
  return new Promise((resolve) => {
    const check = () => {
      if (!persistor.getState().bootstrapped) return false;
      resolve();
      return true;
    };
    if (check()) return;
    const unsubscribe = persistor.subscribe(() => {
      if (check()) unsubscribe();
    });
  });
}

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
    getItem('token'),
    applyStoredEnv(),
    slicesLoaded(),
    loadFonts(),
  ]);
  startCrashReporting(storedApi);
  const area = token ? 'RootStack' : 'AuthStack';
  await loadFirstScreen(area);
  return { area, storedApi };
}
