/*
 * Drives the clip rotation without a real player: the tests report playback seconds and errors by
 * hand, and move the fade timer with a fake clock.
 */
import { act, renderHook } from '@testing-library/react';

import { useClipRotation } from './use-clip-rotation';

/**
 * Both clips share one file, so only `turn`, `seek` and `duration` tell them apart.
 */
const clips = [
  { url: 'a.mp4', seek: 4, duration: 6 },
  { url: 'a.mp4', seek: 0, duration: 3 },
];

function start() {
  // Has to precede the fade, whose timeout would otherwise run on the real clock.
  jest.useFakeTimers();
  const { result } = renderHook(() => useClipRotation(clips));
  const report = (seconds: number) => act(() => result.current.onProgress(seconds));
  return { result, report };
}

test('each clip fades in at its start and out after its time, and gives way to the next', () => {
  const { result, report } = start();
  report(3.9);
  expect(result.current.isCovered).toBe(true);
  report(4);
  expect(result.current.isCovered).toBe(false);
  // The clip ends at 4 + 6 = 10. The report after it finds the fade pending, and the turn is still
  // 0.
  report(10);
  report(10.2);
  expect(result.current).toMatchObject({ isCovered: true, turn: 0 });
  act(() => jest.advanceTimersByTime(450));
  // The same file again, but a new player.
  expect(result.current).toMatchObject({ isCovered: true, turn: 1, clip: clips[1] });
  report(0);
  expect(result.current.isCovered).toBe(false);
});

test('clips that fail are skipped once round; then the network has to return', () => {
  const { result } = start();
  const fail = () => act(() => result.current.onError());
  fail();
  expect(result.current.turn).toBe(1);
  // Two failures in a row reach the number of clips, so the turn stays.
  fail();
  fail();
  expect(result.current.turn).toBe(1);

  // Without an offline spell before it, this event must not restart anything.
  act(() => void window.dispatchEvent(new Event('online')));
  const connection = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  act(() => void window.dispatchEvent(new Event('offline')));
  connection.mockReturnValue(true);
  act(() => void window.dispatchEvent(new Event('online')));
  // A whole round is added: 1 + 2 = 3, and 3 % 2 = 1 gives the same clip. The failure count is
  // back at zero, so the next failure moves on again.
  expect(result.current).toMatchObject({ turn: 3, clip: clips[1] });
  fail();
  expect(result.current.turn).toBe(4);
});
