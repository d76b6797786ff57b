import { fireEvent, render, screen } from '@testing-library/react';

import { PressableOpacity } from './pressable-opacity';

test('a quick series of presses counts once when asked to', () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(0);
  const onPress = jest.fn();
  const pressAt = (time: number) => {
    now.mockReturnValue(time);
    fireEvent.click(screen.getByRole('button'));
  };
  const { rerender } = render(<PressableOpacity onPress={onPress} withDebounce debounceDeley={1000} />);
  [0, 300, 999, 1001].forEach(pressAt);
  expect(onPress).toHaveBeenCalledTimes(2);

  rerender(<PressableOpacity onPress={onPress} />);
  [1002, 1003].forEach(pressAt);
  expect(onPress).toHaveBeenCalledTimes(4);

  rerender(<PressableOpacity onPress={onPress} disabled />);
  pressAt(5000);
  expect(onPress).toHaveBeenCalledTimes(4);
});

test.each([
  ['the space key turns a switch', 'switch', ' '],
  ['Enter opens a link', 'link', 'Enter'],
] as const)('%s, once for each press, unless it is disabled', (_, role, key) => {
  const onPress = jest.fn();
  const { rerender } = render(<PressableOpacity role={role} aria-checked={false} onPress={onPress} />);
  fireEvent.keyDown(screen.getByRole(role), { key });
  fireEvent.keyDown(screen.getByRole(role), { key, repeat: true });
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(<PressableOpacity role={role} aria-checked={false} onPress={onPress} disabled />);
  fireEvent.keyDown(screen.getByRole(role), { key });
  expect(onPress).toHaveBeenCalledTimes(1);
});
