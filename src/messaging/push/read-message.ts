import type { PushMessage } from '@/models/push-message';
import type { RawMessage } from '@/platform/push';

/** The push service delivers an object or its JSON; undefined when that can't be parsed. */
export function readMessage(message: RawMessage): PushMessage | undefined {
  if (typeof message !== 'string') return message;
  try {
    return (JSON.parse(message) as PushMessage | null) ?? undefined;
  } catch {
    return undefined;
  }
}
