import type { ApiResponse } from '@/models/api-response';
import { inThisSession } from '@/store/session';

import { authFetch } from './auth-fetch';
import { signalOfWaiting } from './awaited';
import { toForm, type Fields } from './form';

const unlessUnreadable = <Reply>(call: Promise<Reply>) => call.catch(() => undefined);

/**
 * Posts a form and resolves to the reply. Never rejects: an unreadable reply gives undefined, and without a
 * reply, or once somebody else is signed in, every field is undefined. For payments, which are followed to
 * their end; all others use `post`.
 */
export const postToTheEnd = <Reply = ApiResponse>(
  path: string,
  fields: Fields = {},
  signal = signalOfWaiting(),
) => unlessUnreadable(authFetch<Reply>(path, toForm(fields), 'POST', signal));

/**
 * As `postToTheEnd`, but never settles once the session has ended: callers would take the missing reply for a
 * failure and say so to the next person.
 */
export const post = <Reply = ApiResponse>(path: string, fields?: Fields, signal?: AbortSignal) =>
  inThisSession(postToTheEnd<Reply>(path, fields, signal));

/** As `post`, as a GET request. */
export const get = <Reply = ApiResponse>(path: string) =>
  inThisSession(unlessUnreadable(authFetch<Reply>(path, undefined, 'GET', signalOfWaiting())));
