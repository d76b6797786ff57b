import type { FilterChip } from '@/models/my-area-filters';
import { translate } from '@/strings/translate';

import type { OwnContent } from './contents';

/** `Searching "sea" in Artists / Jane Doe`; the list's own title without a search. */
export function describeSearch(
  { title, noun }: Pick<OwnContent, 'title' | 'noun'>,
  query: string,
  chip: FilterChip | null,
): string {
  if (!query && !chip) return title;
  const { searching, in: within, sets, artists } = translate('subtitles');
  const scope = { set: sets, artist: artists }[chip?.type ?? ''] ?? noun;
  // Without the artist's number of works, which the line below shows.
  const label = chip?.label.replace(/\s?\(\d+\)/g, '');
  return [searching, query && `"${query}"`, within, scope, label && `/ ${label}`].filter(Boolean).join(' ');
}
