import Intercom, { Visibility } from '@intercom/intercom-react-native';
import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';

import type { ChatMember } from './index';

export type { ChatMember };

const visibility = (visible: boolean) => (visible ? Visibility.VISIBLE : Visibility.GONE);

/** Ignores errors: a wrong state of the chat's button isn't worth a message. */
const quietly = (step: () => Promise<unknown>) =>
  step().then(
    () => undefined,
    () => undefined,
  );

export const setChatLauncherVisible = (visible: boolean) =>
  quietly(async () => Intercom.setLauncherVisibility(visibility(visible)));

export const setChatMessagesVisible = (visible: boolean) =>
  quietly(async () => Intercom.setInAppMessageVisibility(visibility(visible)));

export async function openSupportMessenger(): Promise<void> {
  await Intercom.present();
}

export async function writeToSupport(): Promise<void> {
  await Intercom.presentMessageComposer();
}

export async function signInToChat({ email, userId, ...details }: ChatMember): Promise<void> {
  await Intercom.loginUserWithUserAttributes({ email, userId });
  await Intercom.updateUser(details);
}

export async function signOutOfChat(): Promise<void> {
  await Intercom.logout();
}

/**
 * Does nothing in our own builds, where the chat's SDK opens its messages itself. A build with the native module
 * "IntercomPreferences" keeps them, and the taps on their notifications, for the app.
 */
export async function takeUpChatMessage(): Promise<void> {
  await NativeModules.IntercomPreferences?.handlePushMessage?.();
}

type Notice = Record<string, unknown>;

/** The tap that launched the app. */
async function deliverLaunchTap(listener: (notice: Notice) => void) {
  const preferences = NativeModules.IntercomPreferences;
  const text: unknown = await preferences?.getIntercomPushData();
  if (typeof text !== 'string' || !text) return;
  listener(JSON.parse(text) as Notice);
  preferences.clearIntercomPushData?.();
}

export function onChatNotificationTap(listener: (notice: Notice) => void): () => void {
  if (Platform.OS !== 'android') return () => undefined;
  const subscription = DeviceEventEmitter.addListener('IntercomNotificationClicked', listener);
  deliverLaunchTap(listener).catch(() => undefined);
  return () => subscription.remove();
}
