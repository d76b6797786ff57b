/** Every call to the service, save those of someone who is not signed in yet, goes through `authFetch`. */
import { Platform } from 'react-native';

import { getAPI, getVersion, getVersionCode } from '@/environment/environment';
import type { ApiResponse } from '@/models/api-response';
import { getUniqueId } from '@/platform/device';
import { cancelWhenLate } from '@/platform/cancel-when-late';
import { readSentJson } from '@/platform/sent-json';
import { getItem } from '@/platform/storage';
import { systemAlert } from '@/platform/system-alert';
import { store } from '@/store/store';

import { endSession } from './end-session';

/** The callers of these paths judge the response themselves. */
const RAW_RESPONSE_PATHS = ['/billing/payForItem', '/sendMessageToNotificationsChannel'];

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

/** Hears when the service has refused a session, once that has ended here. */
export function onSessionExpired(listener: () => void) {
  expiryListeners.add(listener);
  return () => void expiryListeners.delete(listener);
}

/**
 * Signs out on this device after the service refused `refusedToken`. Several calls can hear of it, some of
 * them late: only the first one acts, and never on a session that has begun since.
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
 * Whether the service broke down over this call, or refused its session: the reply then reads as if what was asked for were
 * refused.
 */
export const isServiceFailure = (reply: unknown) =>
  typeof reply === 'object' && !!reply && failures.has(reply);

/** What a call gives that got no reply: an empty list, in which every field of a reply is absent. */
const noReply = <Reply>() => [] as Reply;

async function call<Reply>(path: string, body: FormData | undefined, method: string, signal: AbortSignal) {
  const userId = store.getState().userData.id;
  const token = await getItem('token');
  const response = await fetch(addressOf(path), {
    method,
    headers: await headersFor(token),
    body: method === 'POST' ? identify(body ?? new FormData()) : body,
    signal,
  });
  const isRefusal = response.status === 401 || response.status === 403;
  const isAboutSession = Boolean(token) && isRefusal;
  if (token && isRefusal) await expireSession(token);
  if (RAW_RESPONSE_PATHS.some((rawPath) => path.includes(rawPath))) return response as Reply;
  const reply = await readSentJson<Reply>(response);
  if ((response.status >= 500 || isAboutSession) && typeof reply === 'object' && reply) failures.add(reply);
  return isRefusal || store.getState().userData.id === userId ? reply : noReply<Reply>();
}

/**
 * Gives the service's reply, whatever its status; an empty list when there was none, the call was cancelled, or
 * another person has signed in meanwhile: callers write what they get into the store. Rejects when the reply is
 * not JSON.
 */
export const authFetch = <Reply = ApiResponse>(
  path: string,
  body?: FormData,
  method = 'POST',
  signal?: AbortSignal,
): Promise<Reply> =>
  cancelWhenLate((until) => call<Reply>(path, body, method, until), signal).catch((error: Error) => {
    if (error.name === 'SyntaxError') throw error;
    return noReply<Reply>();
  });
