/*
 * Takes the hook through a change of work and a failed refresh. The mocked requests are answered
 * by hand, so the test decides when each answer arrives.
 */
import { act, renderHook } from '@testing-library/react';

import { getArtworkData } from '@/api/content';
import type { Artwork } from '@/models/artwork';
import { createArtwork } from '@/view-models/testing/records';

import { useFreshArtwork } from './use-fresh-artwork';

jest.mock('@/api/content');

it('refreshes the work that it was asked for, and no other', async () => {
  // Resolvers in the order of the requests: 0 for the first work, 1 for the second, 2 for the
  // reopened menu.
  const answers: ((artwork?: Artwork) => void)[] = [];
  jest.mocked(getArtworkData).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const menuOf = (awInfo: Artwork, isOpen = true) => ({ awInfo, isOpen, onClose: jest.fn() });
  const [first, second] = [1, 2].map((id) =>
    createArtwork({ id, title: `Listed ${id}`, relatesTo: 'portfolio' }),
  );

  const { result, rerender } = renderHook(useFreshArtwork, { initialProps: menuOf(first) });
  rerender(menuOf(second));
  // This answer arrives after the menu has moved on to the second work.
  await act(async () => answers[0](createArtwork({ id: 1, title: 'Fresh 1' })));
  expect(result.current[0].title).toBe('Listed 2');

  await act(async () => answers[1](createArtwork({ id: 2, title: 'Fresh 2' })));
  expect(result.current[0]).toMatchObject({ title: 'Fresh 2', relatesTo: 'portfolio' });

  // A failed refresh changes nothing.
  rerender(menuOf(second, false));
  // Opening again sends a third request, because the record still has no audio guide.
  rerender(menuOf(second));
  await act(async () => answers[2](undefined));
  expect(result.current[0].title).toBe('Fresh 2');
});
