/*
 * Drives SwipeTracker without a gesture or a view: the tests call move, release and settle as the
 * detector does, then look at the values written to x and y and at the calls of the rules.
 */
import type { SharedValue } from 'react-native-reanimated';

import { SwipeTracker } from './swipe-tracker';

// Animations give their target value at once, so the recorded places are plain numbers.
jest.mock('react-native-reanimated', () => ({
  withTiming: (value: number) => value,
  withDelay: (_: number, value: number) => value,
}));

const shared = () => {
  const values: number[] = [];
  return { values, set: (value: number) => values.push(value) };
};

function start(roads: { toPrevious: boolean; toNext: boolean; down: boolean }) {
  const [x, y] = [shared(), shared()];
  const tracker = new SwipeTracker(x as unknown as SharedValue<number>, y as unknown as SharedValue<number>);
  const rules = {
    window: { width: 400, height: 800 },
    roads: { ...roads, sideways: true },
    onPrevious: jest.fn(),
    onNext: jest.fn(),
    onClose: jest.fn(),
  };
  tracker.measure(800);
  return { tracker, rules, x: x.values, y: y.values };
}

function swipe(dx: number, ways: { toPrevious: boolean; toNext: boolean }) {
  const { tracker, rules, x } = start({ ...ways, down: false });
  const drag = { translationX: dx, translationY: 0, y: 100 };
  tracker.move(drag, rules);
  tracker.release(drag, rules);
  tracker.dispose();
  return { places: x, steps: [rules.onPrevious.mock.calls.length, rules.onNext.mock.calls.length] };
}

// The places are the drag itself, then where x is sent: 400, the window's width, on the side
// opposite the drag, or 0 where no road leads on.
it.each([
  ['to the next one', -100, { toPrevious: false, toNext: true }, [-100, 400], [0, 1]],
  ['to the one before', 100, { toPrevious: true, toNext: true }, [100, -400], [1, 0]],
  ['past the first, from where it comes back', 100, { toPrevious: false, toNext: true }, [100, 0], [0, 0]],
])('a swipe leads %s', (_, dx, ways, places, steps) => {
  expect(swipe(dx, ways)).toEqual({ places, steps });
});

// The drag goes mainly down but also 60 sideways, so both axes have to end at 0, not only y.
it('puts the content back in its place after a slanting swipe down', () => {
  const { tracker, rules, x, y } = start({ toPrevious: true, toNext: true, down: true });
  const end = { translationX: 60, translationY: 200, y: 300 };
  tracker.move({ translationX: 9, translationY: 30, y: 130 }, rules);
  tracker.move(end, rules);
  tracker.release(end, rules);
  tracker.settle(rules);
  tracker.dispose();
  expect([x.at(-1), y.at(-1)]).toEqual([0, 0]);
});
