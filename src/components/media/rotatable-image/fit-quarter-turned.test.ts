import { fitQuarterTurned } from './fit-quarter-turned';

it.each([
  ['a wide picture on a phone', { width: 414, height: 896 }, [1600, 900], [736, 414]],
  ['a wide picture in a square', { width: 300, height: 300 }, [1600, 900], [300, 168.75]],
  ['a tall picture on a phone', { width: 414, height: 896 }, [900, 1600], [414, 736]],
])('%s', (_, frame, [width, height], [fittedWidth, fittedHeight]) => {
  expect(fitQuarterTurned(frame, { width, height })).toEqual({ width: fittedWidth, height: fittedHeight });
});
