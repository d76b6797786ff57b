import type { Tag } from '@/models/artwork';
import { translate } from '@/strings/translate';

export const MAX_TAGS = 30;
const MIN_LENGTH = 2;
const MAX_LENGTH = 40;

/** Replaces spaces, and removes characters that keywords can't contain. */
export const sanitizeTag = (text: string) =>
  text
    .replace(/\s+/g, '_')
    .replace(/[^A-Za-z0-9_]/g, '')
    .slice(0, MAX_LENGTH);

/** Error text if the keyword can't be added, else undefined. */
export function findTagFault(text: string, tags: readonly Tag[]): string | undefined {
  const texts = translate('alerts');
  if (text.length < MIN_LENGTH) return texts.shortKeyword;
  if (text.length > MAX_LENGTH) return texts.longKeyword;
  if (/[^A-Za-z0-9_]/.test(text)) return texts.latinKeyword;
  const isKnown = tags.some((tag) => tag.text.toLowerCase() === text.toLowerCase());
  return isKnown ? texts.keywordAlreadyExists : undefined;
}
