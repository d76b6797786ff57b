import { formAfterDrag, widthWhileDragged } from './row-forms';

test.each([
  ['a fling to the right', 90, 40, 300, 'arrow'],
  ['a flick back at the end of a drag to the right', 60, 40, -300, 'arrow'],
  ['a fling to the left', 30, -40, -300, 'full'],
  ['a slow release, nearly full', 80, 40, 100, 'full'],
  ['a slow release in the middle', 50, 40, 0, 'half'],
  ['a slow release, nearly gone', 30, 40, 0, 'arrow'],
] as const)('%s', (_, width, travel, speed, form) => {
  expect(formAfterDrag(width, travel, speed)).toBe(form);
});

test('the row grows to the left and shrinks to the right, within its bounds', () => {
  expect(widthWhileDragged(50, -200, 400, 20)).toBe(55);
  expect(widthWhileDragged(21, 200, 400, 20)).toBe(20);
  expect(widthWhileDragged(98, -200, 400, 20)).toBe(100);
});
