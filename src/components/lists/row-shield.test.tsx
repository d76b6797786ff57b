import { act, render, screen } from '@testing-library/react';

import { RowShield } from './row-shield';

test('a row takes no press for a moment after it has moved up', () => {
  jest.useFakeTimers();
  const { rerender } = render(<RowShield index={2} />);
  rerender(<RowShield index={3} />);
  expect(screen.queryByTestId('tap-shield')).toBeNull();
  for (const index of [2, 1]) {
    rerender(<RowShield index={index} />);
    expect(screen.getByTestId('tap-shield')).toBeTruthy();
    act(() => jest.advanceTimersByTime(400));
    expect(screen.queryByTestId('tap-shield')).toBeNull();
  }
});
