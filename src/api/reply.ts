import type { ApiResponse } from '@/models/api-response';

type Reply = ApiResponse | undefined;

/** Whether the service answered: a call without an answer gives an empty list, a broken one undefined. */
export const isReply = (reply: unknown) => reply != null && !Array.isArray(reply);

/** Whether the service answered and raised no objection. */
export const isAccepted = (reply: Reply) =>
  isReply(reply) && reply?.message?.type !== 'error' && !reply?.errors;

/** Some calls tell only by a word in their message that they did their work. */
export const says = (reply: Reply, word: string) => reply?.message?.text?.includes(word) ?? false;

/** The service reports what it refuses as a text, as a list, or as lists by field. */
export const toErrorText = (errors: unknown): string =>
  typeof errors === 'object' && errors ? Object.values(errors).map(toErrorText).join(', ') : String(errors);
