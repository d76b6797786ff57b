/*
 * Checks the rule for replacing a shared list of works, and the keys of filtered lists. The first
 * test runs the hook against the real store with a mocked focus state, so what it sets is read
 * back through the selector.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { APP_CONTEXTS } from '@/models/app-contexts';
import { ORIENTATION_FILTERS } from '@/models/orientation-filters';
import { store } from '@/store/store';
import { createArtwork } from '@/view-models/testing/records';

import { getDynamicAwsKey, useMarketArtworks } from './use-market-artworks';

/**
 * Jest hoists the mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockIsFocused = jest.fn();
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: mockIsFocused }) }));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const works = (...ids: number[]) => ids.map((id) => createArtwork({ id }));

test('a renewed list waits until no page lies above it; a longer one does not', () => {
  const { result } = renderHook(() => useMarketArtworks(APP_CONTEXTS.SEARCH.SEARCH_ARTWORKS), { wrapper });
  // Reading result.current anew on each call matters, as the setter compares with the list length
  // of its own render.
  const set = (...ids: number[]) => act(() => result.current[1](works(...ids)));
  const shown = () => result.current[0].map(({ id }) => id);

  mockIsFocused.mockReturnValue(true);
  set(1, 2, 3);
  mockIsFocused.mockReturnValue(false);
  // Two works against three shown: refused without focus. The four below are accepted, and with
  // focus the shorter list is too.
  set(9, 1);
  expect(shown()).toEqual([1, 2, 3]);
  set(1, 2, 3, 4);
  expect(shown()).toEqual([1, 2, 3, 4]);
  mockIsFocused.mockReturnValue(true);
  set(9, 1);
  expect(shown()).toEqual([9, 1]);
});

test('each pair of filters has a list of its own, named as the pager knows it', () => {
  const nature = { id: 2, name: 'Nature', thumbnail_path: '' };
  const portrait = ORIENTATION_FILTERS[2];
  expect(getDynamicAwsKey(null, null)).toBeUndefined();
  expect(getDynamicAwsKey(null, portrait)).toBe('allAwsByPortrait');
  expect(getDynamicAwsKey(nature, null)).toBe('allAwsByNature');
  expect(getDynamicAwsKey(nature, portrait)).toBe('allAwsByNatureAndPortrait');
});
