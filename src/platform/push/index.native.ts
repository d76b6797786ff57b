import Client from 'pushy-react-native';
import { checkNotifications, openSettings, requestNotifications } from 'react-native-permissions';

import type * as browser from './index';

export type { PushPermission, RawMessage } from './index';

export const setPushListeners: typeof browser.setPushListeners = ({ onMessage, onTap }) => {
  Client.setNotificationListener(onMessage);
  Client.setNotificationClickListener(onTap);
};

let isListening = false;

/** Once: Android reports the tap that launched the app each time that the client starts to listen. */
export const startPush: typeof browser.startPush = async () => {
  if (isListening) return;
  isListening = true;
  // Each platform ignores the switches of the other. The app delegate passes on what iOS tells it (`scripts/native`).
  Client.toggleMethodSwizzling(false);
  Client.listen();
  Client.toggleInAppBanner(true);
  Client.setNotificationIcon('ic_notification');
};

export const isRegisteredForPush: typeof browser.isRegisteredForPush = () => Client.isRegistered();

/** iOS keeps silent for as long as it doesn't reach its own push service. */
const PATIENCE = 15_000;

async function register(): Promise<string> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('The push service does not answer')), PATIENCE);
  });
  return Promise.race([Client.register(), silence]).finally(() => clearTimeout(timer));
}

let registering: Promise<string> | undefined;

/** The client answers only the last of several calls, so that all who ask meanwhile share one. */
export const registerForPush: typeof browser.registerForPush = () => {
  registering ??= register().finally(() => {
    registering = undefined;
  });
  return registering;
};

export const showLocalNotice: typeof browser.showLocalNotice = (title, text, message) =>
  Client.notify(title, text, message);

export const setPushBadge: typeof browser.setPushBadge = (count) => Client.setBadge(count);

export const getPushPermission: typeof browser.getPushPermission = async () =>
  (await checkNotifications()).status;

export const requestPushPermission: typeof browser.requestPushPermission = async () =>
  (await requestNotifications(['alert'])).status;

export const openNotificationSettings: typeof browser.openNotificationSettings = () => openSettings();
