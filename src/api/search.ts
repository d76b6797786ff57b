/** Searches by keyword, category and theme. Undefined on failure, empty without a match. */
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';
import { syncFavorites, syncSubscriptions } from '@/store/sync-own-lists';

import { toList } from './form';
import { page, readList, type Lists } from './pages';
import { synced } from './synced';

type Id = number | string;
/**
 * One id or several; the searches put it through `toList` before it goes into the request.
 */
type Ids = Id | Id[];

const ARTWORKS = '/artworks/searchArtworks';
const CHANNELS = '/channels/searchChannels';

/**
 * The filtered searches for works end here. Without a limit they ask for all matches, with the
 * path '/artworks/searchArtworks/0/0', so a caller who wants pages has to pass one. An omitted
 * limit or offset arrives as undefined, which these defaults replace; null would end up in the
 * path.
 */
const findArtworks = (json: object, limit = 0, offset = 0): Promise<Artwork[] | undefined> =>
  synced(readList('artworks', page(ARTWORKS, limit, offset), { json }), syncFavorites);

/** `searchPortrait` null finds works of both orientations. */
export const searchArtworksByCategoryWithParams = (
  searchCategories: Id[] = [],
  searchThemes: (Id | null)[] = [],
  searchFeatured = false,
  searchPortrait: boolean | null = null,
  limit?: number,
  offset?: number,
) => findArtworks({ searchCategories, searchThemes, searchFeatured, searchPortrait }, limit, offset);

export const searchArtworksByQueryWithParams = (
  searchKeyword: string,
  themes: Ids | null = null,
  searchPortrait: boolean | null = null,
  limit?: number,
  offset?: number,
) => {
  const searchThemes = toList(themes);
  return findArtworks({ searchKeyword, searchThemes, searchPortrait, searchFeatured: false }, limit, offset);
};

export const searchArtworksByGenre = (
  genres: Ids = [],
  searchFeatured = false,
  limit?: number,
  offset?: number,
) => findArtworks({ searchGenres: toList(genres), searchFeatured }, limit, offset);

export const searchArtworksByUser = (
  userIds: Ids = [],
  searchFeatured = false,
  limit?: number,
  offset?: number,
) => findArtworks({ searchUserIds: toList(userIds), searchFeatured }, limit, offset);

/**
 * Makes a search for one type of channel by one kind of id. The outer call fixes both, the inner
 * one takes the ids and the page: `searchArtcastsByTheme(5, false, 10, 20)` posts to
 * '/channels/searchChannels/10/20?load=2', with type 'AC' and the 5 under `searchThemes`.
 */
const channelSearch =
  (type: Channel['type'], subject: 'searchGenres' | 'searchThemes') =>
  async (
    ids: Ids = [],
    searchFeatured = false,
    limit = 0,
    offset = 0,
    load = 2,
  ): Promise<Channel[] | undefined> => {
    const json = { type, [subject]: toList(ids), searchFeatured };
    return synced(readList('channels', page(CHANNELS, limit, offset, load), { json }), syncSubscriptions);
  };

export const searchArtcastsByGenre = channelSearch('AC', 'searchGenres');
export const searchArtcastsByTheme = channelSearch('AC', 'searchThemes');
export const searchCatalogsByGenre = channelSearch('CT', 'searchGenres');
export const searchCatalogsByTheme = channelSearch('CT', 'searchThemes');

/**
 * Makes a search by word. `key` picks the list from the reply and also sets the result type, so it
 * must be the one that the service fills for this path. Unlike the searches above, these send
 * plain fields instead of `json`, ask for 8 items by default and don't pass the result through
 * `synced`.
 */
const wordSearch =
  <Key extends keyof Lists>(key: Key, path: string, load?: number, type?: Channel['type']) =>
  (searchKeyword: string, limit = 8, offset = 0): Promise<Lists[Key]> =>
    readList(key, page(path, limit, offset, load), { searchKeyword, type });

/**
 * Has no `load`, so the path ends with the offset: '/users/searchUsers/8/0'.
 */
export const searchMembers = wordSearch('users', '/users/searchUsers');
/**
 * Both channel searches share one path; only the type separates their results.
 */
export const searchArtcasts = wordSearch('channels', CHANNELS, 2, 'AC');
export const searchCatalogs = wordSearch('channels', CHANNELS, 2, 'CT');

/** `prioritizeTags` puts works first that carry the word as a tag. */
export async function searchArtworks(searchKeyword: string, limit = 8, offset = 0, prioritizeTags = false) {
  // The field holds true or undefined, never false.
  const fields = { searchKeyword, prioritizeTags: prioritizeTags || undefined };
  return readList('artworks', page(ARTWORKS, limit, offset), fields);
}
