import type { Tag } from '@/models/artwork';
import { translate } from '@/strings/translate';

export const MAX_TAGS = 30;
const MIN_LENGTH = 2;
const MAX_LENGTH = 40;

/** Brings what a person types towards the shape of a keyword. */
export const sanitizeTag = (text: string) =>
  text
    .replace(/\s+/g, '_')
    .replace(/[^A-Za-z0-9_]/g, '')
    .slice(0, MAX_LENGTH);

/** Why the text can't join these keywords; nothing when it can. */
export function findTagFault(text: string, tags: readonly Tag[]): string | undefined {
  const texts = translate('alerts');
  if (text.length < MIN_LENGTH) return texts.shortKeyword;
  if (text.length > MAX_LENGTH) return texts.longKeyword;
  if (/[^A-Za-z0-9_]/.test(text)) return texts.latinKeyword;
  const isKnown = tags.some((tag) => tag.text.toLowerCase() === text.toLowerCase());
  return isKnown ? texts.keywordAlreadyExists : undefined;
}
