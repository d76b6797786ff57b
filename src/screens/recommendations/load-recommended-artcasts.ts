import { getFeaturedArtcastsByParams } from '@/api/browsing';
import { getChannelsData } from '@/api/content';
import { uniqueById } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import type { ArtTheme } from '@/models/theme';

/** The artcasts recommended to the user, and the latest one of each theme. Undefined if nothing was loaded. */
export async function loadRecommendedArtcasts(
  ids: Channel['id'][],
  themes: ArtTheme[],
): Promise<Channel[] | undefined> {
  const lists = await Promise.all([
    ids.length ? getChannelsData(ids, 1) : [],
    ...themes.map(({ id }) => getFeaturedArtcastsByParams(id, null, 1)),
  ]);
  const artcasts = uniqueById(lists.flatMap((list) => list ?? []));
  return artcasts.length ? artcasts : undefined;
}
