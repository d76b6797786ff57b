import type { ApiResponse } from '@/models/api-response';

import { authFetch } from './auth-fetch';
import { signalOfWaiting } from './awaited';
import { toForm, type Fields } from './form';

const unlessUnreadable = <Reply>(call: Promise<Reply>) => call.catch(() => undefined);

/**
 * Sends a form and gives the reply. Never rejects: a reply that can't be read gives undefined, and after a
 * call that got none every field is absent.
 */
export const post = <Reply = ApiResponse>(path: string, fields: Fields = {}, signal = signalOfWaiting()) =>
  unlessUnreadable(authFetch<Reply>(path, toForm(fields), 'POST', signal));

/** As `post`, for what is only read. */
export const get = <Reply = ApiResponse>(path: string) =>
  unlessUnreadable(authFetch<Reply>(path, undefined, 'GET', signalOfWaiting()));
