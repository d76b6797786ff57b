import { placeWhole, scaleOnDesktop } from './place';

it.each([
  ['a wide work on a phone', [390, 844], 16 / 9, { width: 390, left: 0, height: 219.375, top: 312.3125 }],
  ['a tall work on a wide screen', [1000, 500], 0.5, { width: 250, left: 375, height: 500, top: 0 }],
])('lies on the work itself: %s', (_, [width, height], aspectRatio, place) => {
  expect(placeWhole({ width, height }, aspectRatio)).toEqual(place);
});

it('grows on a large screen only', () => {
  expect(scaleOnDesktop({ width: 1920, height: 1080 }, 16 / 9)).toBeCloseTo(1080 / 430);
  expect(scaleOnDesktop({ width: 1920, height: 1080 }, 0.5)).toBeCloseTo(540 / 430);
  expect(scaleOnDesktop({ width: 600, height: 400 }, 16 / 9)).toBe(1);
});
