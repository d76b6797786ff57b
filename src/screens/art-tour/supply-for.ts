import { getAllArtworks } from '@/api/browsing';
import { getWishlist } from '@/api/own-content';
import { searchArtworks } from '@/api/search';
import { loadMoodsMoments } from '@/actions/load-art-metadata';
import { generateRandomNumbersArray } from '@/models/random-order';
import { store } from '@/store/store';

import { featuredArtcasts, followingMoods, randomArtcasts } from './channel-supplies';
import { type ArtTourParams, TAGS_FOOTER, type ArtTourPage, type TourWork } from '@/models/art-tour-params';
import { chain, endless, held, pagedSupply, PAGE_SIZE, type Supply } from './supply';

/** Works of the market, at random offsets. */
function atRandom(offsets: number[]) {
  const order = [...offsets];
  return async (): Promise<TourWork[] | undefined> => {
    const places = order.slice(0, PAGE_SIZE);
    const replies = await Promise.all(places.map((offset) => getAllArtworks(1, offset)));
    if (!replies.some(Boolean)) return undefined;
    order.splice(0, places.length);
    if (!order.length) order.push(...(generateRandomNumbersArray(50, Math.max(...offsets) + 1) ?? []));
    return replies.flatMap((works) => works ?? []);
  };
}

async function getMoodIds() {
  if (!store.getState().artMetadata.moodsMoments?.length) await loadMoodsMoments();
  return (store.getState().artMetadata.moodsMoments ?? []).map(({ id }) => Number(id));
}

/** In the search, a short page is the last one. */
function search(tag: string, shown: ArtTourPage[]): Supply {
  let hasEnded = false;
  return pagedSupply(async (limit, offset) => {
    if (hasEnded) return [];
    const works = await searchArtworks(tag, limit, offset, true);
    hasEnded = works !== undefined && works.length < limit;
    return works;
  }, shown);
}

/** The supply of pages for the context that the tour was opened from. */
export function supplyFor(params: ArtTourParams): Supply {
  const { context, arts: given = [], randomOffsets = [], tag = '', selectedChannelId } = params;
  switch (context) {
    case 'FEATURED_ITEMS':
    case 'FEATURED_ARTCAST':
    case 'ART_TOUR_CARD':
      return featuredArtcasts(store.getState().discover.artcasts, selectedChannelId);
    case 'RANDOM_FEATURED_ARTCASTS':
      return chain(held(given), randomArtcasts(randomOffsets, given));
    case 'FEATURED_ARTWORKS':
    case 'SETTIGNS': {
      const isRandom = params.lazyLoadType === 'random' && randomOffsets.length > 0;
      const read = isRandom ? atRandom(randomOffsets.slice(given.length)) : getAllArtworks;
      return endless(
        chain(
          held(given),
          pagedSupply((limit, offset) => read(limit, offset), given, given.length),
        ),
      );
    }
    case 'MY_FAVORITES_CAROUSEL':
    case 'ALL_FAVORITES':
      return chain(
        held(given),
        pagedSupply((limit, offset) => getWishlist(limit, offset), given),
      );
    case 'TAG':
      return chain(held(given), search(tag, given), held([TAGS_FOOTER]));
    case 'MOODS_MOMENTS': {
      const [first] = given;
      const shown = first && 'channel' in first ? first.channel?.id : undefined;
      return chain(held(given), followingMoods(getMoodIds, shown), held([TAGS_FOOTER]));
    }
    default:
      return held(given);
  }
}
