/*
 * Checks how sizes scale with the screen and how grids divide their width. The scale is worked out
 * while the module is evaluated, so its test loads a fresh copy for each screen; the column
 * functions get their sizes as arguments and use the ordinary import.
 */
import { type hs, type vs, getParamsForColumns, roundColumns } from './metrics';

/** The scale is fixed when the module loads. */
function scalesOn(screen: { width: number; height: number }) {
  Object.entries(screen).forEach(([side, value]) =>
    Object.defineProperty(window.screen, side, { value, configurable: true }),
  );
  let scales!: { vs: typeof vs; hs: typeof hs };
  // Must come after the sizes are set: a copy already in the registry would keep its earlier
  // scale.
  jest.isolateModules(() => {
    scales = jest.requireActual('./metrics');
  });
  return scales;
}

test('sizes shrink on small screens and never grow', () => {
  const phone = scalesOn({ width: 375, height: 667 });
  expect(phone.vs(20)).toBeCloseTo(14.888392857142858);
  expect(phone.hs(20)).toBeCloseTo(18.115942028985508);
  const sideways = scalesOn({ width: 667, height: 375 });
  expect([sideways.vs(20), sideways.hs(20)]).toEqual([phone.vs(20), phone.hs(20)]);
  const tablet = scalesOn({ width: 1024, height: 1366 });
  expect([tablet.vs(20), tablet.hs(-20)]).toEqual([20, -20]);
});

test.each([
  [1.29, 1],
  [1.3, 2],
  [2.3, 2],
  [2.5, 3],
  [3, 3],
  [0.64, 1],
  [0.1, 1],
  [Infinity, 1],
])('a ratio of %p gives %p columns', (ratio, columns) => {
  expect(roundColumns(ratio)).toBe(columns);
});

// For example, 414 / 300 = 1.38 rounds up to 2 columns, each (414 - 40 - 20) / 2 = 177 wide. A
// fixed count of 2 gives way to 4 at 1366, which is wide.
test.each<[Parameters<typeof getParamsForColumns>, boolean, number, number]>([
  [[375, 300], false, 1, 335],
  [[414, 300], false, 2, 177],
  [[1024, 300], true, 4, 231],
  [[375, 400, 40, 20, 2], false, 2, 157.5],
  [[1366, 400, 40, 20, 2], true, 4, 316.5],
  [[440, 440], false, 1, 400],
  [[441, 440], true, 1, 401],
  [[375, 400, 20, 0], false, 1, 355],
])('a grid for %p', (sizes, isWideScreen, numberOfColumns, columnWidth) => {
  expect(getParamsForColumns(...sizes)).toEqual({ isWideScreen, numberOfColumns, columnWidth });
});
