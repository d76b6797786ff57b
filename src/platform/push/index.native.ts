import Client from 'pushy-react-native';
import { checkNotifications, openSettings, requestNotifications } from 'react-native-permissions';

import type * as browser from './index';

export type { PushPermission, RawMessage } from './index';

export const setPushListeners: typeof browser.setPushListeners = ({ onMessage, onTap }) => {
  Client.setNotificationListener(onMessage);
  Client.setNotificationClickListener(onTap);
};

// Each platform ignores the switches of the other.
export const startPush: typeof browser.startPush = async () => {
  Client.toggleMethodSwizzling(false);
  Client.listen();
  Client.toggleInAppBanner(true);
  Client.setNotificationIcon('ic_notification');
};

export const isRegisteredForPush: typeof browser.isRegisteredForPush = () => Client.isRegistered();

export const registerForPush: typeof browser.registerForPush = () => Client.register();

export const showLocalNotice: typeof browser.showLocalNotice = (title, text, message) =>
  Client.notify(title, text, message);

export const setPushBadge: typeof browser.setPushBadge = (count) => Client.setBadge(count);

export const getPushPermission: typeof browser.getPushPermission = async () =>
  (await checkNotifications()).status;

export const requestPushPermission: typeof browser.requestPushPermission = async () =>
  (await requestNotifications(['alert'])).status;

export const openNotificationSettings: typeof browser.openNotificationSettings = () => openSettings();
