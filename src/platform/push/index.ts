/**
 * The client of the push service. Browsers create their own token and receive messages over the local service's event
 * stream. They need no permission, because the app shows every notice itself.
 */
import { getUniqueId } from '../device';
import { listenToServiceEvents } from '../service-events';
import { getItem, setItem } from '../storage';

/** A message as the push client delivers it: an object or its JSON text. */
export type RawMessage = object | string;

export type PushPermission = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

export interface PushListeners {
  onMessage: (message: RawMessage) => Promise<void>;
  onTap: (message: RawMessage) => void;
}

const CLIENT_TOKEN = 'pushClientToken';

/** Set this key in storage to test the app without the permission. */
const PERMISSION = 'pushPermission';

let onMessage: PushListeners['onMessage'] | undefined;
let isListening = false;

/** Opens the stream only once: closing it would lose messages in transit. */
function listen(token: string) {
  if (isListening) return;
  isListening = true;
  listenToServiceEvents(token, (message) => void onMessage?.(message as RawMessage));
}

/** Call once while the app's code loads: on Android a message can arrive before anything else runs. */
export function setPushListeners(listeners: PushListeners): void {
  onMessage = listeners.onMessage;
}

/** Call when the app's screens are created: on Android a tap on a notification can do so while this code runs on. */
export function expectLaunchTap(): void {}

/** Starts to receive messages if this device has registered before. */
export async function startPush(): Promise<void> {
  const token = await getItem(CLIENT_TOKEN);
  if (token) listen(token);
}

export async function isRegisteredForPush(): Promise<boolean> {
  return !!(await getItem(CLIENT_TOKEN));
}

/** Returns this device's push token; rejects if it can't get one. */
export async function registerForPush(): Promise<string> {
  const token = `browser-${await getUniqueId()}`;
  await setItem(CLIENT_TOKEN, token);
  listen(token);
  return token;
}

/** Shows a system notification; a tap on it calls `onTap` with the message. */
export function showLocalNotice(_title: string, _text: string, _message: object): void {}

export function setPushBadge(_count: number): void {}

export async function getPushPermission(): Promise<PushPermission> {
  return ((await getItem(PERMISSION)) as PushPermission | null) ?? 'granted';
}

export async function requestPushPermission(): Promise<PushPermission> {
  return 'granted';
}

/** Opens this app's page in the phone's settings. */
export async function openNotificationSettings(): Promise<void> {}
