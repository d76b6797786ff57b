import { useEffect, useState } from 'react';

import { loadCategories } from '@/actions/load-art-metadata';
import {
  getRecommendedArtcastsByGenre,
  getRecommendedArtworksByCategory,
  getRecommendedArtworksByGenre,
  getRecommendedArtworksByUser,
} from '@/api/browsing';
import { useWithNews } from '@/hooks/use-with-news';
import type { Artwork } from '@/models/artwork';
import { withoutId } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import { store } from '@/store/store';

export interface SimilarContentLists {
  byAuthor?: Artwork[];
  byGenre?: Artwork[];
  byCategory?: Artwork[];
  artcasts?: Channel[];
}

export const genreOf = (channel?: Channel) => channel?.genre || channel?.secondary_genre;

export const authorOf = ({ artist, uploader }: Artwork) => (artist.user_id ? artist : uploader);

/** Asks once for everything that is like the work, and like the channel. Each list comes in by itself. */
export function useSimilarContent(artwork: Artwork | undefined, channel: Channel | undefined) {
  const [lists, setLists] = useState<SimilarContentLists>({});

  useEffect(() => {
    if (!artwork) return;
    const take = async <Name extends keyof SimilarContentLists>(
      name: Name,
      request: Promise<SimilarContentLists[Name]>,
    ) => {
      const list = await request;
      setLists((others) => ({ ...others, [name]: list }));
    };
    const others = async (request: Promise<Artwork[] | undefined>) => {
      const list = await request;
      return list && withoutId(list, artwork.id);
    };
    const author = authorOf(artwork);
    const { style: genre } = artwork.extra_metadata;
    const channelGenre = genreOf(channel);

    if (author.user_id) void take('byAuthor', others(getRecommendedArtworksByUser(author.user_id)));
    if (genre) void take('byGenre', others(getRecommendedArtworksByGenre(genre)));
    if (artwork.category) void take('byCategory', others(getRecommendedArtworksByCategory(artwork.category)));
    if (channel && channelGenre) {
      const artcasts = getRecommendedArtcastsByGenre(channelGenre, 10, 0, 2);
      void take(
        'artcasts',
        artcasts.then((list) => list && withoutId(list, channel.id)),
      );
    }
    // Their names head the rows.
    if (!store.getState().artMetadata.categories.length) void loadCategories();
    // What the page reads anew of its work or channel changes nothing about what is like it.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [artwork?.id, channel?.id]);

  return useWithNews(lists);
}
