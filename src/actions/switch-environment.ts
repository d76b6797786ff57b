import { type EnvironmentChoice, setEnv } from '@/environment/environment';
import { restartApp } from '@/platform/app-control';
import { setItem } from '@/platform/storage';
import { persistor } from '@/store/store';

import { logout } from './sign-out';

/**
 * Signs out and starts the app anew in another environment, once nothing of this one is left on the device.
 * Rejects when the choice can't be stored: the app then stays where it is, signed out.
 */
export async function switchEnvironment(choice: EnvironmentChoice, ...accent: Parameters<typeof logout>) {
  await logout(...accent);
  await setEnv(choice);

  persistor.pause();
  await persistor.flush();
  // The records are those of an empty store by now: one that can't be deleted does no harm.
  await Promise.allSettled([persistor.purge(), setItem('restart', 'true')]);
  await restartApp();
}
