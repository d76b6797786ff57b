import type { ApiResponse } from '@/models/api-response';

type Reply = ApiResponse | undefined;

/** Whether there was a readable reply: without one the result is an empty array, an unreadable one is undefined. */
export const isReply = (reply: unknown) => reply != null && !Array.isArray(reply);

/** Whether the service replied without an error. */
export const isAccepted = (reply: Reply) =>
  isReply(reply) && reply?.message?.type !== 'error' && !reply?.errors;

/** Some calls report success only by a word in their message. */
export const says = (reply: Reply, word: string) => reply?.message?.text?.includes(word) ?? false;

/** The service sends errors as a string, a list, or lists by field. */
export const toErrorText = (errors: unknown): string =>
  typeof errors === 'object' && errors ? Object.values(errors).map(toErrorText).join(', ') : String(errors);
