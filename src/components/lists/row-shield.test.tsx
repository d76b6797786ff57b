import { act, render, screen } from '@testing-library/react';

import { RowShield } from './row-shield';

test('a row takes no press for a moment after an entry has left the list, but at once when it was read again', () => {
  jest.useFakeTimers();
  const { rerender } = render(<RowShield count={2} />);
  for (const count of [40, 20, 3]) {
    rerender(<RowShield count={count} />);
    expect(screen.queryByTestId('tap-shield')).toBeNull();
  }
  for (const count of [2, 1]) {
    rerender(<RowShield count={count} />);
    expect(screen.getByTestId('tap-shield')).toBeTruthy();
    act(() => jest.advanceTimersByTime(400));
    expect(screen.queryByTestId('tap-shield')).toBeNull();
  }
});
