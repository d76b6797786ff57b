import { type EnvironmentChoice, setEnv } from '@/environment/environment';
import { restartApp } from '@/platform/app-control';
import { setItem } from '@/platform/storage';
import { persistor } from '@/store/store';

import { logout } from './sign-out';

/**
 * Signs out, deletes the local data and restarts the app in another environment. Rejects if the choice can't be
 * stored: the app then stays in the old environment, signed out.
 */
export async function switchEnvironment(choice: EnvironmentChoice, ...accent: Parameters<typeof logout>) {
  await logout(...accent);
  await setEnv(choice);

  persistor.pause();
  await persistor.flush();
  // The store is empty by now, so a failed deletion does no harm.
  await Promise.allSettled([persistor.purge(), setItem('restart', 'true')]);
  await restartApp();
}
