import { act, renderHook } from '@testing-library/react';

import { searchArtcasts, searchArtworks, searchCatalogs, searchMembers } from '@/api/search';
import { logSearch } from '@/messaging/analytics/search-events';
import { createArtwork } from '@/view-models/testing/records';

import { getCounters, hasNoAnswer, listHits } from './quick-results';
import { useQuickSearch } from './use-quick-search';

jest.mock('@/api/search');
jest.mock('@/messaging/analytics/search-events');

const artworks = (amount: number) =>
  Array.from({ length: amount }, (_, index) => createArtwork({ id: index + 1 }));
const rest = () => act(() => jest.advanceTimersByTimeAsync(500));

const start = () => {
  const { result } = renderHook(useQuickSearch);
  return {
    current: () => result.current,
    type: (text: string) => act(() => result.current.changeQuery(text)),
    clear: () => act(() => result.current.clear()),
  };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(searchArtworks).mockResolvedValue(artworks(8));
  jest.mocked(searchArtcasts).mockResolvedValue([]);
  jest.mocked(searchCatalogs).mockResolvedValue(undefined);
  jest.mocked(searchMembers).mockResolvedValue([]);
});
afterEach(() => jest.useRealTimers());

test('searches once for what was typed, as it was typed, and counts what is known', async () => {
  const search = start();
  for (const text of [' ', ' n', ' ni', ' nig']) search.type(text);
  expect(search.current().isPending).toBe(true);
  await rest();
  expect(jest.mocked(searchArtworks).mock.calls).toEqual([[' nig']]);
  expect(logSearch).toHaveBeenCalledWith(false, ' nig', null);

  const { results, isPending } = search.current();
  expect(isPending).toBe(false);
  expect(results && listHits(results)).toHaveLength(8);
  const known = { artworksCounter: '8+', artcastsCounter: '0', membersCounter: '0' };
  expect(getCounters(results, ' nig')).toEqual({ ...known, catalogsCounter: undefined });
  expect(getCounters(results, ' nigh')).toEqual({});
});

// The last one is on its way to a Korean syllable.
test.each(['n', 'カ', 'ㄱ'])('a single letter finds nothing, and asks nobody: %s', async (letter) => {
  const search = start();
  search.type(letter);
  await rest();
  expect(search.current()).toMatchObject({ isPending: false, results: undefined });
  expect(searchArtworks).not.toHaveBeenCalled();
  expect(logSearch).not.toHaveBeenCalled();
});

test.each(['夜', '김'])('a single character that is a word is searched for: %s', async (word) => {
  const search = start();
  search.type(word);
  await rest();
  expect(searchArtworks).toHaveBeenCalledWith(word);
});

test('the newest text wins, however late the older reply', async () => {
  let answerOld: (found: ReturnType<typeof artworks>) => void = () => undefined;
  jest.mocked(searchArtworks).mockReturnValueOnce(new Promise((resolve) => (answerOld = resolve)));
  const search = start();
  search.type('old');
  await rest();
  search.type('new');
  await rest();
  await act(async () => answerOld(artworks(1)));
  expect(search.current()).toMatchObject({ isPending: false, results: { query: 'new' } });
});

test('clearing stops the timer and drops the reply that is under way', async () => {
  const search = start();
  search.type('night');
  search.clear();
  await rest();
  expect(searchArtworks).not.toHaveBeenCalled();

  let answer: (found: ReturnType<typeof artworks>) => void = () => undefined;
  jest.mocked(searchArtworks).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  search.type('night');
  await rest();
  search.clear();
  await act(async () => answer(artworks(1)));
  expect(search.current()).toMatchObject({ searchQuery: '', isPending: false, results: undefined });
});

test('emptying the field by hand ends the wait and keeps what was found', async () => {
  const search = start();
  search.type('night');
  await rest();
  search.type('nights');
  search.type('');
  await rest();
  expect(search.current()).toMatchObject({ isPending: false, results: { query: 'night' } });
});

test('tells a service that does not answer from one that found nothing', async () => {
  jest.mocked(searchArtworks).mockResolvedValue(undefined);
  jest.mocked(searchArtcasts).mockResolvedValue(undefined);
  jest.mocked(searchMembers).mockResolvedValue(undefined);
  const search = start();
  search.type('night');
  await rest();
  const { results } = search.current();
  expect(results && hasNoAnswer(results)).toBe(true);
});
