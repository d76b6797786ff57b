import Client from 'pushy-react-native';
import { Platform } from 'react-native';
import { checkNotifications, openSettings, requestNotifications } from 'react-native-permissions';

import { cancelWhenLate } from '../cancel-when-late';
import type * as browser from './index';

export type { PushPermission, RawMessage } from './index';

const isIOS = Platform.OS === 'ios';

/** False while iOS reports the tapped notification that launched the app, which the client calls received, too. */
let isLaunchReported = true;

export const setPushListeners: typeof browser.setPushListeners = ({ onMessage, onTap }) => {
  Client.setNotificationListener(async (message) => {
    if (isLaunchReported) await onMessage(message);
  });
  Client.setNotificationClickListener(onTap);
};

let isListening = false;

export const expectLaunchTap: typeof browser.expectLaunchTap = () => {
  isListening = false;
};

async function followLaunch() {
  // The client answers after it has reported the launch.
  const isRegistered = await Client.isRegistered();
  isLaunchReported = true;
  // A phone that was set up from another one's backup counts as registered, but has no token of Apple's push service
  // until it asks for one. Where notifications are permitted, this request does so without a question.
  if (isRegistered && (await getPushPermission()) === 'granted') {
    await requestNotifications(['alert', 'badge', 'sound']);
  }
}

/** Listens once for each launch: Android reports the tap that launched the app again on each call of `listen`. */
export const startPush: typeof browser.startPush = async () => {
  if (isListening) return;
  isListening = true;
  isLaunchReported = !isIOS;
  // Each platform ignores the other's settings. Without swizzling, the app delegate forwards the iOS callbacks
  // (`scripts/native`).
  Client.toggleMethodSwizzling(false);
  Client.listen();
  Client.toggleInAppBanner(true);
  Client.setNotificationIcon('ic_notification');
  if (isIOS) followLaunch().catch(() => undefined);
};

export const isRegisteredForPush: typeof browser.isRegisteredForPush = () => Client.isRegistered();

/** Timeout in milliseconds: on iOS `register` doesn't settle while Apple's push service is unreachable. */
const PATIENCE = 15_000;

let registering: Promise<string> | undefined;

/** Concurrent calls share one request, because the client settles only the last of several. */
export const registerForPush: typeof browser.registerForPush = () => {
  registering ??= cancelWhenLate(() => Client.register(), undefined, PATIENCE).finally(() => {
    registering = undefined;
  });
  return registering;
};

export const showLocalNotice: typeof browser.showLocalNotice = (title, text, message) =>
  Client.notify(title, text, message);

export const setPushBadge: typeof browser.setPushBadge = (count) => Client.setBadge(count);

/** Android says this only in answer to a request. */
let isBlocked = false;

/** In milliseconds. An answer that takes longer comes from people, who saw Android's question. */
const UNASKED = 1000;

export const getPushPermission: typeof browser.getPushPermission = async () => {
  const { status } = await checkNotifications();
  return status === 'denied' && isBlocked ? 'blocked' : status;
};

export const requestPushPermission: typeof browser.requestPushPermission = async () => {
  // Android calls this only before it asks those who have refused once.
  let isAskedAgain = false;
  const askedAt = Date.now();
  const { status } = await requestNotifications(['alert'], async () => (isAskedAgain = true));
  if (Platform.OS !== 'android' || status !== 'blocked') {
    isBlocked = false;
    return status;
  }
  // "blocked" also stands for a tap beside the first question, which Android will ask again.
  const wasAsked = isAskedAgain || Date.now() - askedAt > UNASKED;
  isBlocked = isAskedAgain || !wasAsked;
  // Who has just answered isn't led to the settings.
  return wasAsked ? 'denied' : 'blocked';
};

export const openNotificationSettings: typeof browser.openNotificationSettings = () => openSettings();
