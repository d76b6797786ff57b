/*
 * Runs lists of actions through the search and recently-played reducers and compares the lists
 * that result. Each run starts from an undefined state, so the reducer supplies its initial one
 * and no test depends on another. The last test also feeds stored data straight to the mending
 * function.
 */
import type { Artwork } from '@/models/artwork';
import type { Channel } from '@/models/channel';

import {
  addContentToRecentlyPlayed,
  mendStoredRecents,
  recentlyPlayedContentReducer,
} from './recently-played-content';
import { addToRecentSearches, removeFromRecentSearches, searchReducer, type RecentSearch } from './search';

import type { AppAction } from './build-slice';

const range = (length: number) => Array.from({ length }, (_, index) => index + 1);

test('recent searches: five, newest first; one that comes again keeps its place', () => {
  const member: RecentSearch = { itemType: 'member', id: 6 };
  // The member shares id 6 with an artwork, so a key made of the id alone would treat them as one.
  const searches = [...range(6).map((id): RecentSearch => ({ itemType: 'artwork', id })), member];
  const actions: AppAction[] = [...searches, searches[3]].map(addToRecentSearches);
  const keys = (list: AppAction[]) =>
    list.reduce(searchReducer, undefined!).recentSearches.map(({ itemType, id }) => `${itemType}-${id}`);
  // Seven additions push out artworks 1 and 2. Artwork 4 is still held when it comes again, so
  // that action changes nothing.
  expect(keys(actions)).toEqual(['member-6', 'artwork-6', 'artwork-5', 'artwork-4', 'artwork-3']);
  expect(keys([...actions, removeFromRecentSearches('member-6')])[0]).toBe('artwork-6');
});

test('recently played: channels and artworks apart, each once, newest first', () => {
  const artwork = (id: number) => ({ id }) as Artwork;
  const channel = (id: number) => ({ id, type: 'AC' }) as Channel;
  const play = (...content: Parameters<typeof addContentToRecentlyPlayed>[0][]) => {
    const state = content.map(addContentToRecentlyPlayed).reduce(recentlyPlayedContentReducer, undefined!);
    return [state.channels.map(({ id }) => id), state.artworks.map(({ id }) => id)];
  };
  // Here a replay does move to the front: artworks go from [1] to [2, 1] to [1, 2]. Empty entries
  // are skipped, alone or inside an array.
  expect(play(artwork(1), [channel(1), undefined, artwork(2)], artwork(1), null)).toEqual([[1], [1, 2]]);
  const [channels, artworks] = play(...range(60).map(channel), ...range(60).map(artwork));
  expect([channels.length, channels[0], artworks.length, artworks[0]]).toEqual([16, 60, 51, 60]);
});

test('recently played channels are kept without their works, also those that were stored with them', () => {
  const works = range(3).map((id) => ({ id, thumbnail_path: `//host/${id}.jpg` }) as Artwork);
  const channel = { id: 1, type: 'AC', name: 'Tides', artworks: works } as Channel;
  const light = {
    ...channel,
    artworks: [],
    collections: [],
    cover: { path: '//host/1.jpg' },
    total_artworks: 3,
  };
  const played = recentlyPlayedContentReducer(undefined, addContentToRecentlyPlayed(channel));
  expect(played.channels).toEqual([light]);
  // Mending adds no artworks key when the stored data has none.
  expect(mendStoredRecents({ channels: [channel] })).toEqual({ channels: [light] });
  // The same object isn't written to the device again.
  expect(mendStoredRecents(played).channels?.[0]).toBe(played.channels[0]);
});
