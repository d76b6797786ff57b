import type { PushMessage } from '@/models/push-message';
import type { RawMessage } from '@/platform/push';

/** The push service hands over a record or its JSON text; nothing when it can't be read. */
export function readMessage(message: RawMessage): PushMessage | undefined {
  if (typeof message !== 'string') return message;
  try {
    return (JSON.parse(message) as PushMessage | null) ?? undefined;
  } catch {
    return undefined;
  }
}
