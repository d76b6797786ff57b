/*
 * Checks that the hook leaves the work itself out of its similar works, and that a list found for
 * one work disappears at once when another takes its place.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { getRecommendedArtworksByGenre } from '@/api/browsing';
import type { Artwork } from '@/models/artwork';
import { store } from '@/store/store';

import { useSimilarContent } from './use-similar-content';

// Each import from the module resolves to the same `mockRead`. The getter reads it late, since
// Jest hoists this call above the constant.
jest.mock('@/api/browsing', () => new Proxy({}, { get: () => mockRead }));
const mockRead = jest.fn(async () => undefined);

/**
 * Without user ids or a category, only the genre list has something to look up.
 */
const work = (id: number, style?: string) =>
  ({ id, extra_metadata: { style }, artist: {}, uploader: {} }) as unknown as Artwork;

test('what is similar to a work is not shown for the next one', async () => {
  jest.mocked(getRecommendedArtworksByGenre).mockResolvedValue([work(1), work(2)]);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = renderHook((artwork: Artwork) => useSimilarContent(artwork, undefined), {
    initialProps: work(1, 'pop'),
    wrapper,
  });
  // Lets the pending promise settle, so that its state update is applied before the assertion.
  await act(async () => {});
  expect(result.current.byGenre).toEqual([work(2)]);
  // Work 3 has no style, so no new list can replace the old one.
  rerender(work(3));
  expect(result.current.byGenre).toBeUndefined();
});
