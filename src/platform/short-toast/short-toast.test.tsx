import { act, render, screen } from '@testing-library/react';
import { Animated } from 'react-native';

import { ShortToastHost, showShortToast } from '.';

test('a message that comes at the moment when another one has left is shown', () => {
  let leave!: () => void;
  jest.spyOn(Animated, 'sequence').mockImplementation(() => ({
    start: (end) => (leave = () => end?.({ finished: true })),
    stop: jest.fn(),
    reset: jest.fn(),
  }));
  render(<ShortToastHost />);
  act(() => showShortToast('Saved'));
  act(() => {
    showShortToast('Copied');
    leave();
  });
  expect(screen.getByText('Copied')).toBeTruthy();
  act(() => leave());
  expect(screen.queryByText('Copied')).toBeNull();
});
