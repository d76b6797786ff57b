/**
 * The client of the push service. A browser has none: it makes its own token and listens to the local
 * service's events, and needs no permission, because the app shows every notice itself.
 */
import { getUniqueId } from '../device';
import { listenToServiceEvents } from '../service-events';
import { getItem, setItem } from '../storage';

/** A message as the push service hands it over: a record, or its JSON text. */
export type RawMessage = object | string;

export type PushPermission = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

export interface PushListeners {
  onMessage: (message: RawMessage) => Promise<void>;
  onTap: (message: RawMessage) => void;
}

const CLIENT_TOKEN = 'pushClientToken';

/** Storage can hold another answer here, to see the app as on a phone that has yet to allow notices. */
const PERMISSION = 'pushPermission';

let onMessage: PushListeners['onMessage'] | undefined;
let isListening = false;

/** Once: a message that is on its way would be lost with its stream. */
function listen(token: string) {
  if (isListening) return;
  isListening = true;
  listenToServiceEvents(token, (message) => void onMessage?.(message as RawMessage));
}

/** Once, while the app loads: on Android a message can arrive before anything else runs. */
export function setPushListeners(listeners: PushListeners): void {
  onMessage = listeners.onMessage;
}

/** Starts to listen, if this device has registered before. */
export async function startPush(): Promise<void> {
  const token = await getItem(CLIENT_TOKEN);
  if (token) listen(token);
}

export async function isRegisteredForPush(): Promise<boolean> {
  return !!(await getItem(CLIENT_TOKEN));
}

/** This device's push token; rejects when there is none to be had. */
export async function registerForPush(): Promise<string> {
  const token = `browser-${await getUniqueId()}`;
  await setItem(CLIENT_TOKEN, token);
  listen(token);
  return token;
}

/** A notification of the system; a tap on it comes back with the message. */
export function showLocalNotice(_title: string, _text: string, _message: object): void {}

export function setPushBadge(_count: number): void {}

export async function getPushPermission(): Promise<PushPermission> {
  return ((await getItem(PERMISSION)) as PushPermission | null) ?? 'granted';
}

export async function requestPushPermission(): Promise<PushPermission> {
  return 'granted';
}

/** This app's page in the settings of the phone. */
export async function openNotificationSettings(): Promise<void> {}
