import { act, renderHook } from '@testing-library/react';

import { useFirstFrame } from './use-first-frame';

it('gives way to the cover until each load of a film shows its picture', () => {
  const { result, rerender } = renderHook((film?: string) => useFirstFrame(film), { initialProps: 'a' });
  const isThere = (film?: string) => {
    rerender(film);
    return result.current[0];
  };
  const show = () => act(() => result.current[1]());
  expect(isThere('a')).toBe(false);
  show();
  expect(isThere('a')).toBe(true);
  expect(isThere('a from the second host')).toBe(false);
  expect(isThere('a')).toBe(false);
  show();
  expect(isThere(undefined)).toBe(false);
  expect(isThere('a')).toBe(false);
});
