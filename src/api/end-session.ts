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

/** Removed with the session; the device's push token and the app's settings stay. */
const SESSION_KEYS = ['token', 'userData', 'currentRemote'];

/** A step that fails must not stop the others. */
export async function attempt(step: () => unknown) {
  try {
    await step();
  } catch {
    // Ignored, so that the next step runs.
  }
}

/**
 * Ends the session, whether the person signs out or the service has refused it: opens the landing screen and
 * clears the person's data on this device and in outside services. Screens and store are cleared at once,
 * storage when the promise resolves.
 */
export async function endSession(): Promise<void> {
  void attempt(() => StatusBar.setHidden(false));
  if (deviceType === 'Handset') void attempt(lockToPortrait);
  // Before the reset, so that the open screens don't render an empty store. A refused session can end on a step after
  // the sign-up, to which nothing may lead back.
  void attempt(() => NavigationService.navigateWithoutBackAction('Landing'));
  store.dispatch(reset());
  void attempt(forgetAnalyticsUser);
  void attempt(clearImageCache);
  void attempt(forgetPageSession);
  void attempt(signOutOfChat);

  // Calls that started just before still need the token: wait until they have read these two keys.
  await attempt(() => getItem('pushyToken'));
  await attempt(() => getItem('token'));
  for (const key of SESSION_KEYS) await attempt(() => removeItem(key));
  // The store is saved with a delay, and the app may be closed by then.
  await attempt(() => persistor.flush());
}
