import type { ApiResponse } from '@/models/api-response';

import { authFetch } from './auth-fetch';
import { toForm, type Fields } from './form';
import { inTime } from './in-time';

const unlessUnreadable = <Reply>(call: Promise<Reply>) => call.catch(() => undefined);

/**
 * Sends a form and gives the reply. Never rejects: a reply that can't be read gives undefined, and after a
 * call that got none in time every field is absent. Whoever gives a signal decides alone how long to wait.
 */
export const post = <Reply = ApiResponse>(path: string, fields: Fields = {}, signal?: AbortSignal) => {
  const send = (until: AbortSignal) => authFetch<Reply>(path, toForm(fields), 'POST', until);
  return unlessUnreadable(signal ? send(signal) : inTime(send));
};

/** As `post`, for what is only read. */
export const get = <Reply = ApiResponse>(path: string) =>
  unlessUnreadable(inTime((until) => authFetch<Reply>(path, undefined, 'GET', until)));
