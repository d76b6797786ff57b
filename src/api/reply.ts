import type { ApiResponse } from '@/models/api-response';

import { isServiceFailure } from './auth-fetch';

type Reply = ApiResponse | undefined;

/**
 * Whether the service replied: without a reply the result is an empty array, an unreadable one is undefined, and after
 * a failure nobody knows what was done.
 */
export const isReply = (reply: unknown) => reply != null && !Array.isArray(reply) && !isServiceFailure(reply);

/** Whether the service replied without an error. */
export const isAccepted = (reply: Reply) =>
  isReply(reply) && reply?.message?.type !== 'error' && !reply?.errors;

/** Some calls report success only by a word in their message. */
export const says = (reply: Reply, word: string) => reply?.message?.text?.includes(word) ?? false;

/** The service sends errors as a string, a list, or lists by field. */
export const toErrorText = (errors: unknown): string =>
  typeof errors === 'object' && errors ? Object.values(errors).map(toErrorText).join(', ') : String(errors);
