import { fittingSize } from './fitting-size';

test.each([
  ['Blue Hour', 32],
  ['Common Ground', 27],
  ['Pocket Universe', 23],
  ['Donaudampfschifffahrt', 16],
])('"%s" on a narrow card is %d high', (name, size) => {
  expect(Math.floor(fittingSize(name, 32, 137))).toBe(size);
});
