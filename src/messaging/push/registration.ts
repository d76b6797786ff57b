/** This device's push token: getting one, and telling the service whose it is. */
import { Platform } from 'react-native';

import { post } from '@/api/post';
import { changeUserProperties } from '@/platform/analytics';
import {
  getPushPermission,
  isRegisteredForPush,
  openNotificationSettings,
  registerForPush,
  requestPushPermission,
  startPush,
} from '@/platform/push';
import { getItem, setItem } from '@/platform/storage';
import { systemAlert } from '@/platform/system-alert';

import { ANALYTICS_USER_PROPERTIES } from '../analytics/names';

/** Outlives the session: the next person on this device takes it over. */
const PUSH_TOKEN = 'pushyToken';

/** How often to try a registration that fails although notifications are permitted. */
const MAX_ATTEMPTS = 3;

/** iOS gives a token only to an app with permission for notifications. */
export const canRegisterUnasked = Platform.OS !== 'ios';

export const isNotificationPermissionsGranted = async () => (await getPushPermission()) === 'granted';

async function registerAnew(): Promise<string> {
  const token = await registerForPush();
  if (token) await setItem(PUSH_TOKEN, token);
  return token;
}

/** Starts the push client and returns the device's token; undefined when it has none and can't get one. */
export async function initPushy(): Promise<string | undefined> {
  try {
    await startPush();
    const [isRegistered, stored] = await Promise.all([isRegisteredForPush(), getItem(PUSH_TOKEN)]);
    const isKnown = isRegistered && stored;
    if (!isKnown && !canRegisterUnasked && !(await isNotificationPermissionsGranted())) return undefined;
    const token = isKnown ? stored : await registerAnew();
    changeUserProperties({ set: { [ANALYTICS_USER_PROPERTIES.REMOTE_ID]: token } });
    return token;
  } catch {
    return undefined;
  }
}

type OnToken = (token?: string) => void;

async function ask(onSuccess?: OnToken, onFailure?: OnToken, attempt = 1): Promise<void> {
  let permission = await getPushPermission();
  // Android registers unasked, and says only to a request that people have refused for good.
  if (permission === 'denied' && canRegisterUnasked) permission = await requestPushPermission();
  if (permission === 'blocked') {
    await openNotificationSettings();
    if (!canRegisterUnasked) return;
  }
  const token = await registerAnew().catch(() => null);
  if (token !== null) {
    const report = (await isNotificationPermissionsGranted()) ? onSuccess : onFailure;
    return report?.(token);
  }
  const status = await requestPushPermission();
  if (status === 'granted' && attempt < MAX_ATTEMPTS) return ask(onSuccess, onFailure, attempt + 1);
  systemAlert('Registration failed', `\n status: ${status}`);
}

/** Asks for the permission if needed, and passes the token to one of the two callbacks. */
export async function askForNotificationsPermission(onSuccess?: OnToken, onFailure?: OnToken): Promise<void> {
  try {
    await ask(onSuccess, onFailure);
  } catch {
    onFailure?.();
  }
}

/** Makes this device the signed-in person's remote, without naming a display. */
export const subscibeToNotificationsForUser = (remoteId: string, verificationCode?: string) =>
  post('/users/registerRemoteForUser', {
    json: { remoteId, view: 'mobile', verificationCode: verificationCode || undefined },
  });

export async function unregisterRemoteForUser() {
  const remoteId = await getItem(PUSH_TOKEN);
  if (!remoteId) return undefined;
  return post('/users/unregisterRemoteForUser', { json: { remoteId, view: 'mobile' } });
}
