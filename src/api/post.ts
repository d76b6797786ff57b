import type { ApiResponse } from '@/models/api-response';

import { authFetch } from './auth-fetch';
import { signalOfWaiting } from './awaited';
import { toForm, type Fields } from './form';

const unlessUnreadable = <Reply>(call: Promise<Reply>) => call.catch(() => undefined);

/**
 * Posts a form and resolves to the reply. Never rejects: an unreadable reply gives undefined, and without a
 * reply every field is undefined.
 */
export const post = <Reply = ApiResponse>(path: string, fields: Fields = {}, signal = signalOfWaiting()) =>
  unlessUnreadable(authFetch<Reply>(path, toForm(fields), 'POST', signal));

/** As `post`, as a GET request. */
export const get = <Reply = ApiResponse>(path: string) =>
  unlessUnreadable(authFetch<Reply>(path, undefined, 'GET', signalOfWaiting()));
