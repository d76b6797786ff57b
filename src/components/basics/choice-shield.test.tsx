import { act, render, screen } from '@testing-library/react';

import { ChoiceShield } from './choice-shield';

test('a row takes no press for a moment after each choice, but at once when it first shows', () => {
  jest.useFakeTimers();
  const { rerender } = render(<ChoiceShield choice={0} />);
  const isUp = () => screen.queryByTestId('tap-shield') !== null;
  expect(isUp()).toBe(false);
  for (const choice of [3, 0]) {
    rerender(<ChoiceShield choice={choice} />);
    act(() => jest.advanceTimersByTime(300));
    expect(isUp()).toBe(true);
  }
  act(() => jest.advanceTimersByTime(400));
  expect(isUp()).toBe(false);
});
