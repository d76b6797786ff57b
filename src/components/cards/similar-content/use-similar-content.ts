import { useState } from 'react';

import { loadCategories } from '@/actions/load-art-metadata';
import {
  getRecommendedArtcastsByGenre,
  getRecommendedArtworksByCategory,
  getRecommendedArtworksByGenre,
  getRecommendedArtworksByUser,
} from '@/api/browsing';
import { useLoadMissing, useRead } from '@/hooks/use-read';
import { useWithNews } from '@/hooks/use-with-news';
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { useAppSelector } from '@/store/hooks';

export const genreOf = (channel?: Channel) => channel?.genre || channel?.secondary_genre;

export const authorOf = ({ artist, uploader }: Artwork) => (artist.user_id ? artist : uploader);

/** Loads what is similar to the work or channel with that `id`, by the author, genre or category in `likeness`. */
function useSimilar<Item extends Artwork | Channel>(
  id: Item['id'] | undefined,
  likeness: string | number | null | undefined,
  read: (likeness: string | number) => Promise<Item[] | undefined>,
) {
  const key = id && likeness ? `${id} ${likeness}` : null;
  const [found, setFound] = useState<{ key: typeof key; list?: Item[] }>();
  const readOthers = async () => {
    const items = likeness ? await read(likeness) : undefined;
    return items?.filter((item) => item.id !== id);
  };
  useRead(key, readOthers, (list) => setFound({ key, list }));
  return useWithNews(found?.key === key ? found.list : undefined);
}

/** All lists of similar content for the work and its channel. Each loads independently. */
export function useSimilarContent(artwork: Artwork, channel: Channel | undefined) {
  const hasCategories = useAppSelector(({ artMetadata }) => artMetadata.categories.length > 0);
  // The row titles contain category names.
  useLoadMissing(!hasCategories, loadCategories);

  const { id, category } = artwork;
  return {
    byAuthor: useSimilar(id, authorOf(artwork).user_id, getRecommendedArtworksByUser),
    byGenre: useSimilar(id, artwork.extra_metadata.style, getRecommendedArtworksByGenre),
    byCategory: useSimilar(id, category, getRecommendedArtworksByCategory),
    artcasts: useSimilar(channel?.id, genreOf(channel), getRecommendedArtcastsByGenre),
  };
}
