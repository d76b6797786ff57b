import type { ApiResponse } from '@/models/api-response';
import { inThisSession } from '@/store/session';

import { authFetch } from './auth-fetch';
import { signalOfWaiting } from './awaited';
import { toForm, type Fields } from './form';

const unlessUnreadable = <Reply>(call: Promise<Reply>) => call.catch(() => undefined);

/**
 * As `post`, but also resolves once the session has ended, without a reply if somebody else is signed in: for
 * payments, which are followed to their end.
 */
export const postToTheEnd = <Reply = ApiResponse>(path: string, fields: Fields = {}) =>
  unlessUnreadable(authFetch<Reply>(path, toForm(fields), 'POST', signalOfWaiting()));

/**
 * Posts a form and resolves to the reply. Never rejects: an unreadable reply gives undefined, and without a
 * reply every field is undefined. Never settles once the session has ended: callers would take a missing reply
 * for a failure and say so to the next person.
 */
export const post = <Reply = ApiResponse>(path: string, fields: Fields = {}, signal = signalOfWaiting()) =>
  inThisSession(unlessUnreadable(authFetch<Reply>(path, toForm(fields), 'POST', signal)));

/** As `post`, as a GET request. */
export const get = <Reply = ApiResponse>(path: string) =>
  inThisSession(unlessUnreadable(authFetch<Reply>(path, undefined, 'GET', signalOfWaiting())));
