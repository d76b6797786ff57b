import type { FilterChip } from '@/models/my-area-filters';
import { translate } from '@/strings/translate';

import type { OwnContent } from './contents';

/** `Searching "sea" in Artists / Jane Doe`; the list's own title while nothing is searched. */
export function describeSearch(
  { title, noun }: Pick<OwnContent, 'title' | 'noun'>,
  query: string,
  chip: FilterChip | null,
): string {
  if (!query && !chip) return title;
  const { searching, in: within, sets, artists } = translate('subtitles');
  const scope = { set: sets, artist: artists }[chip?.type ?? ''] ?? noun;
  // How many works an artist has says the line below.
  const label = chip?.label.replace(/\s?\(\d+\)/g, '');
  return [searching, query && `"${query}"`, within, scope, label && `/ ${label}`].filter(Boolean).join(' ');
}
