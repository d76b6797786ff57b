/*
 * Runs `useSwipeHint` on fake timers with a fake list, and compares the offsets it scrolls to and
 * the flag it returns.
 */
import { act, renderHook } from '@testing-library/react';

import { useSwipeHint } from './use-swipe-hint';

jest.useFakeTimers();

const scrollToOffset = jest.fn();
const list = { current: { scrollToOffset } };
/**
 * A step of 400 gives a nudge of 400 * 0.1 = 40, the offset expected below.
 */
const still = { hasItems: true, isRefreshing: false, step: 400 };
const hint = (initialProps: Parameters<typeof useSwipeHint>[1]) =>
  renderHook((props) => useSwipeHint(list, props), { initialProps });
/** In short steps, so that the hook renders between its timers. */
const wait = (ms: number) => {
  for (let left = ms; left > 0; left -= 100) act(() => jest.advanceTimersByTime(Math.min(left, 100)));
};
const offsets = () => scrollToOffset.mock.calls.map(([{ offset }]) => offset);

beforeEach(() => scrollToOffset.mockClear());

it('gives way once there are cards, and comes back', () => {
  const { result, rerender } = hint({ ...still, hasItems: false, returnDelay: 800 });
  wait(5000);
  expect(offsets()).toEqual([]);

  rerender({ ...still, returnDelay: 800 });
  wait(999);
  expect([offsets(), result.current]).toEqual([[], false]);
  wait(1);
  expect([offsets(), result.current]).toEqual([[40], true]);
  wait(800);
  expect([offsets(), result.current]).toEqual([[40, 0], false]);
});

// The first refresh ends after 900 ms, before the start delay of 1000, so its timer is replaced
// and one hint remains. The second ends after 1500 ms: its hint has begun and still returns at
// 2000, then the restarted one follows at 2500. Unmounting cancels a hint that hasn't begun.
it('hints once for a quick refresh, and always comes back when a slow one starts it again', () => {
  const { rerender, unmount } = hint({ ...still, isRefreshing: true });
  wait(900);
  rerender(still);
  wait(3000);
  expect(offsets()).toEqual([40, 0]);

  rerender({ ...still, isRefreshing: true });
  wait(1500);
  rerender(still);
  wait(3000);
  expect(offsets()).toEqual([40, 0, 40, 0, 40, 0]);

  rerender({ ...still, step: 500 });
  unmount();
  wait(3000);
  expect(offsets()).toHaveLength(6);
});
