/*
 * Checks which chips the searches in the person's own lists offer, both across all content and
 * within one list of works.
 */
import type { Artwork, ArtworkSet } from './artwork';
import { getMyAreaFilters, getSearchArtworkFilters } from './my-area-search-filters';

/**
 * Only the artist's name is filled in, as the artist chips read nothing else of a work.
 */
const by = (...names: string[]) => names.map((display_name) => ({ artist: { display_name } }) as Artwork);
const set = { id: 50, name: 'Blue' } as ArtworkSet;

it('offers the portfolio only to those who have one', () => {
  expect([true, false].map((has) => getMyAreaFilters(has)[0].label)).toEqual(['My Portfolio', 'My Vault']);
});

it('offers the sources, sets and artists that a list has', () => {
  // "Ada" and " Ada " count as one artist because names are trimmed first, hence "Ada (2)".
  const groups = getSearchArtworkFilters(by('Ada', 'Bo', ' Ada '), [set], 'MY_AREA_VAULT');
  expect(groups.map(({ key }) => key)).toEqual(['artworks', 'sets', 'artists']);
  expect(groups[1].data).toEqual([{ key: 50, label: 'Blue', type: 'set' }]);
  expect(groups[2].data).toEqual([
    { key: 'artist-Ada (2)-0', label: 'Ada (2)', value: 'Ada', type: 'artist' },
    { key: 'artist-Bo (1)-1', label: 'Bo (1)', value: 'Bo', type: 'artist' },
  ]);
  // This context adds no sources, and groups without chips are dropped.
  expect(getSearchArtworkFilters([], [], 'MY_AREA_FAVORITE_ARTWORKS')).toEqual([]);
});
