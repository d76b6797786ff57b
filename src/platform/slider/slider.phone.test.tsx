/*
 * Fires a slider's accessibility action as a screen reader would and checks where the value lands.
 * The callbacks write to one list, so a single comparison also proves their order: grab, move,
 * then release with the same value.
 */
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { Slider, type SliderProps } from '.';

const LOOK = { color: '#ffffff', restColor: '#000000', label: 'Position' };

// A twentieth of 90 is 4.5, which whole steps turn into 5, so 50 becomes 55. Up to 5, a twentieth
// is less than one step, so 2 moves by a full step to 1.
it.each<[string, Partial<SliderProps>, string, number]>([
  ['a film by a twentieth', { value: 10, maximum: 200 }, 'increment', 20],
  ['a film no further than its start', { value: 5, maximum: 200 }, 'decrement', 0],
  ['whole steps only', { value: 50, maximum: 90, step: 1 }, 'increment', 55],
  ['at least one step', { value: 2, minimum: 1, maximum: 5, step: 1 }, 'decrement', 1],
])('screen readers move %s', (_name, range, actionName, next) => {
  const calls: unknown[] = [];
  const onGrab = () => void calls.push('grab');
  const onMove = (value: number) => void calls.push(value);
  const onRelease = (value: number) => void calls.push(`release ${value}`);
  let slider!: ReactTestRenderer;
  act(() => {
    slider = create(<Slider value={0} {...LOOK} {...range} {...{ onGrab, onMove, onRelease }} />);
  });
  const [element] = slider.root.findAll(({ props }) => props.onAccessibilityAction);
  act(() => element.props.onAccessibilityAction({ nativeEvent: { actionName } }));
  expect(calls).toEqual(['grab', next, `release ${next}`]);
});
