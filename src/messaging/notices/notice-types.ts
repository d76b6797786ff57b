import type { PushMessage } from '@/models/push-message';

/** `type` of a notice: what a tap on it opens. */
export const NOTIFICATION_TYPES = {
  GENERAL: 'general',
  EDITORIAL: 'editorial',
  BROWSER: 'browser',
  CONTENT: 'content',
} as const satisfies Record<string, PushMessage['type']>;

/** `contentType` of a notice of the type "content". */
export const NOTIFICATION_CONTENT_TYPES = {
  ARTWORK: 'artwork',
  CATALOG: 'catalog',
  ARTCAST: 'artcast',
  MEMBER: 'member',
} as const satisfies Record<string, PushMessage['contentType']>;
