import type { SharedValue } from 'react-native-reanimated';

import { SwipeTracker } from './swipe-tracker';

jest.mock('react-native-reanimated', () => ({
  withTiming: (value: number) => value,
  withDelay: (_: number, value: number) => value,
}));

const shared = () => {
  const values: number[] = [];
  return { values, set: (value: number) => values.push(value) };
};

function swipe(dx: number, ways: { toPrevious: boolean; toNext: boolean }) {
  const x = shared();
  const tracker = new SwipeTracker(
    x as unknown as SharedValue<number>,
    shared() as unknown as SharedValue<number>,
  );
  const [onPrevious, onNext] = [jest.fn(), jest.fn()];
  const rules = {
    window: { width: 400, height: 800 },
    roads: { ...ways, sideways: true, down: false },
    onPrevious,
    onNext,
    onClose: jest.fn(),
  };
  tracker.measure(800);
  const drag = { translationX: dx, translationY: 0, y: 100 };
  tracker.move(drag, rules);
  tracker.release(drag, rules);
  tracker.dispose();
  return { places: x.values, steps: [onPrevious.mock.calls.length, onNext.mock.calls.length] };
}

it.each([
  ['to the next one', -100, { toPrevious: false, toNext: true }, [-100, 400], [0, 1]],
  ['to the one before', 100, { toPrevious: true, toNext: true }, [100, -400], [1, 0]],
  ['past the first, from where it comes back', 100, { toPrevious: false, toNext: true }, [100, 0], [0, 0]],
])('a swipe leads %s', (_, dx, ways, places, steps) => {
  expect(swipe(dx, ways)).toEqual({ places, steps });
});
