import { recognise, type SwipeRoads, thresholdsIn } from './swipes';

const threshold = thresholdsIn({ width: 400, height: 800 });
const everywhere: SwipeRoads = { toPrevious: true, toNext: true, sideways: true, down: true };

it.each([
  ['too short', undefined, { x: 19, y: 39 }, {}, undefined],
  ['to the previous item', undefined, { x: 21, y: 0 }, {}, 'LEFT_SWIPE'],
  ['to the next item', undefined, { x: -21, y: 0 }, {}, 'RIGHT_SWIPE'],
  ['down', undefined, { x: 300, y: 41 }, {}, 'BOTTOM_SWIPE'],
  ['down where nothing lies below', undefined, { x: 0, y: 500 }, { down: false }, undefined],
  ['past the first item', undefined, { x: 300, y: 0 }, { toPrevious: false }, undefined],
  ['without neighbours', undefined, { x: 300, y: 0 }, { sideways: false }, undefined],
  ['back under the threshold', 'LEFT_SWIPE', { x: 3, y: 0 }, {}, 'LEFT_SWIPE'],
  ['sideways, then the other way', 'LEFT_SWIPE', { x: -30, y: 0 }, {}, 'RIGHT_SWIPE'],
  ['sideways, then down', 'RIGHT_SWIPE', { x: -30, y: 400 }, {}, 'RIGHT_SWIPE'],
  ['down, then sideways', 'BOTTOM_SWIPE', { x: 300, y: 0 }, {}, 'BOTTOM_SWIPE'],
] as const)('%s', (_, known, travel, closed, expected) => {
  expect(recognise(known, travel, threshold, { ...everywhere, ...closed })).toBe(expected);
});
