/** All calls to the service go through `authFetch`, except those before signing in. */
import { Platform } from 'react-native';

import { getAPI, getVersion, getVersionCode } from '@/environment/environment';
import type { ApiResponse } from '@/models/api-response';
import { getUniqueId } from '@/platform/device';
import { cancelWhenLate } from '@/platform/cancel-when-late';
import { readSentJson } from '@/platform/sent-json';
import { noteServiceTime } from '@/platform/service-clock';
import { getItem } from '@/platform/storage';
import { systemAlert } from '@/platform/system-alert';
import { store } from '@/store/store';

import { endSession } from './end-session';

/** Calls to these paths return the raw `Response`. */
const RAW_RESPONSE_PATHS = ['/billing/payForItem', '/sendMessageToNotificationsChannel'];

/**
 * Orders to displays, which the service only passes on. In milliseconds: people wait in front of the display, so they
 * soon hear that there was no answer.
 */
const ORDER_PATHS = ['/sendMessageToNotificationsChannel', '/player/notifyPlayerDevices/'];
const ORDER_PATIENCE = 15_000;

const isAmong = (paths: string[], path: string) => paths.some((part) => path.includes(part));

const addressOf = (path: string) => `${getAPI()}${path}${path.includes('?') ? '&' : '?'}s=m&v=1`;

async function headersFor(token: string | null): Promise<Record<string, string>> {
  const publicHeader = { 'X-MyApiTokenHeaderPublic': await getUniqueId() };
  return token ? { ...publicHeader, 'X-MyApiTokenHeader': token } : publicHeader;
}

function identify(form: FormData) {
  form.append('version', getVersion());
  form.append('buildNumber', getVersionCode());
  form.append('platform', Platform.OS === 'ios' ? 'ios' : 'android');
  form.append('appID', 'com.orvoart.app');
  form.append('view', 'mobile');
  return form;
}

let isExpiring = false;
const expiryListeners = new Set<() => void>();

/**
 * Runs the listener once a session that the service refused has ended here. Returns the unsubscribe function.
 */
export function onSessionExpired(listener: () => void) {
  expiryListeners.add(listener);
  return () => void expiryListeners.delete(listener);
}

/**
 * Signs out on this device after the service refused `refusedToken`. Of several refused calls only the first
 * one acts, and a late one never ends a newer session.
 */
async function expireSession(refusedToken: string) {
  const token = await getItem('token');
  if (token !== refusedToken || isExpiring) return;
  isExpiring = true;
  try {
    await endSession();
    systemAlert('Session expired');
  } finally {
    isExpiring = false;
  }
  expiryListeners.forEach((listener) => listener());
}

const failures = new WeakSet<object>();

/**
 * Whether the call failed with a server error, a refused session, or a gateway's error. Such a reply looks as if the
 * service had refused or even done what was asked for.
 */
export const isServiceFailure = (reply: unknown) =>
  typeof reply === 'object' && !!reply && failures.has(reply);

/** The service says what it refuses; gateways send JSON of their own. */
const saysWhy = ({ message, errors }: ApiResponse) => Boolean(message?.type ?? errors);

const hasFailed = (status: number, reply: ApiResponse) => status >= 500 || (status >= 400 && !saysWhy(reply));

/** The result of a call without a reply: an empty array, so that every field of a reply reads as undefined. */
const noReply = <Reply>() => [] as Reply;

async function call<Reply>(path: string, body: FormData | undefined, method: string, signal: AbortSignal) {
  const userId = store.getState().userData.id;
  const token = await getItem('token');
  const headers = await headersFor(token);
  const sentAt = Date.now();
  const response = await fetch(addressOf(path), {
    method,
    headers,
    body: method === 'POST' ? identify(body ?? new FormData()) : body,
    signal,
  });
  // The reply to a GET request can come from a cache, with an old date.
  if (method === 'POST') noteServiceTime(response.headers.get('Date'), sentAt);
  const isRefusal = response.status === 401 || response.status === 403;
  const isAboutSession = Boolean(token) && isRefusal;
  if (token && isRefusal) await expireSession(token);
  if (isAmong(RAW_RESPONSE_PATHS, path)) return response as Reply;
  const reply = await readSentJson<Reply>(response);
  if (typeof reply === 'object' && reply && (isAboutSession || hasFailed(response.status, reply)))
    failures.add(reply);
  // Gateways send errors as a bare text, while the service answers some orders with a bare value.
  if (typeof reply !== 'object' && !response.ok) return noReply<Reply>();
  return isRefusal || store.getState().userData.id === userId ? reply : noReply<Reply>();
}

/**
 * Resolves to the service's reply, whatever its status; to an empty array when there was none, the call was
 * cancelled, or another person has signed in meanwhile, since callers write replies into the store. Rejects
 * when the reply isn't JSON.
 */
export const authFetch = <Reply = ApiResponse>(
  path: string,
  body?: FormData,
  method = 'POST',
  signal?: AbortSignal,
): Promise<Reply> =>
  cancelWhenLate(
    (until) => call<Reply>(path, body, method, until),
    signal,
    isAmong(ORDER_PATHS, path) ? ORDER_PATIENCE : undefined,
  ).catch((error: Error) => {
    if (error.name === 'SyntaxError') throw error;
    return noReply<Reply>();
  });
