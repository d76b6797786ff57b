import { StatusBar } from 'react-native';

import { signOut } from '@/api/account';
import { unregisterRemoteForUser } from '@/messaging/push/registration';
import { forgetAnalyticsUser } from '@/platform/analytics';
import { deviceType } from '@/platform/device';
import { clearImageCache } from '@/platform/image-cache';
import { lockToPortrait } from '@/platform/orientation';
import { getItem, removeItem } from '@/platform/storage';
import { signOutOfChat } from '@/platform/support-chat';
import { NavigationService } from '@/routes/navigation-service';
import { DEFAULT_ACCENT_COLOR } from '@/theme/colors';

/** What belongs to the person; the device's push token and the settings of the app stay. */
const SESSION_KEYS = ['token', 'userData', 'currentRemote', 'url'];

/** The service is only told of it: one that doesn't answer must not keep the session's data in the app. */
const SERVICE_PATIENCE = 3000;

const patienceEnds = () => new Promise((resolve) => setTimeout(resolve, SERVICE_PATIENCE));

/** One step that fails must not keep the others from ending the session. */
async function attempt(step: () => unknown) {
  try {
    await step();
  } catch {
    // The next step matters more.
  }
}

/**
 * Ends the session on this device and opens the landing screen. The store is left to the caller, who dispatches
 * `reset()`.
 */
export async function logout(accentColor: string, changeAccentColor: (color: string) => void): Promise<void> {
  void attempt(unregisterRemoteForUser);
  void attempt(() => StatusBar.setHidden(false));
  if (deviceType === 'Handset') void attempt(lockToPortrait);
  // Before the caller empties the store under the screens that show it.
  void attempt(() => NavigationService.navigate('Landing'));

  // The call above still carries the token: it reads the same two keys before we do.
  await attempt(() => getItem('pushyToken'));
  await attempt(() => getItem('token'));
  for (const key of SESSION_KEYS) await attempt(() => removeItem(key));

  const serviceKnows = Promise.race([attempt(signOut), patienceEnds()]);
  void attempt(clearImageCache);
  await attempt(forgetAnalyticsUser);
  await attempt(signOutOfChat);
  if (accentColor !== DEFAULT_ACCENT_COLOR) await attempt(() => changeAccentColor(DEFAULT_ACCENT_COLOR));
  // Last, since the next person may sign in meanwhile.
  await serviceKnows;
}
