import { StatusBar } from 'react-native';

import { forgetAnalyticsUser } from '@/platform/analytics';
import { deviceType } from '@/platform/device';
import { clearImageCache } from '@/platform/image-cache';
import { lockToPortrait } from '@/platform/orientation';
import { getItem, removeItem } from '@/platform/storage';
import { signOutOfChat } from '@/platform/support-chat';
import { NavigationService } from '@/routes/navigation-service';
import { persistor, reset, store } from '@/store/store';

import { forgetPageSession } from './page-session';

/** What belongs to the person; the device's push token and the settings of the app stay. */
const SESSION_KEYS = ['token', 'userData', 'currentRemote'];

/** One step that fails must not keep the others from ending the session. */
export async function attempt(step: () => unknown) {
  try {
    await step();
  } catch {
    // The next step matters more.
  }
}

/**
 * The one way out of a session, whether the person leaves or the service has refused them: opens the landing screen
 * and forgets all that this device and the outside services know of the person. The screens and the store are clear
 * at once; what lies on the device is when the promise settles.
 */
export async function endSession(): Promise<void> {
  void attempt(() => StatusBar.setHidden(false));
  if (deviceType === 'Handset') void attempt(lockToPortrait);
  // Before the store empties under the screens that show it.
  void attempt(() => NavigationService.navigate('Landing'));
  store.dispatch(reset());
  void attempt(forgetAnalyticsUser);
  void attempt(clearImageCache);
  void attempt(forgetPageSession);
  void attempt(signOutOfChat);

  // A last call that left just before still carries the token: it reads the same two keys before we do.
  await attempt(() => getItem('pushyToken'));
  await attempt(() => getItem('token'));
  for (const key of SESSION_KEYS) await attempt(() => removeItem(key));
  // The store writes what changed a little later, and the app may be gone by then.
  await attempt(() => persistor.flush());
}
