import { act, fireEvent, render } from '@testing-library/react';

import { retryFailed } from '@/hooks/retries';

import { Film } from './film';

jest.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();

const film = () => document.querySelector('video');
const chance = () => act(() => retryFailed());

test('a film that failed is loaded again at the next chance, and one that plays is left alone', () => {
  const { rerender } = render(<Film uri="//one.test/film.mp4" />);
  const first = film()!;
  chance();
  expect(film()).toBe(first);
  fireEvent.error(first);
  chance();
  expect(film()).not.toBe(first);

  // The second host plays what the first one refused.
  fireEvent.error(film()!);
  rerender(<Film uri="//two.test/film.mp4" />);
  const second = film()!;
  expect(second.src).toContain('two.test');
  chance();
  expect(film()).toBe(second);
});

test('a film with retries is loaded again by itself before it counts as failed', () => {
  jest.useFakeTimers();
  const onError = jest.fn();
  render(<Film uri="//one.test/film.mp4" retries={2} onError={onError} />);
  for (const errors of [0, 0, 1]) {
    const failed = film()!;
    fireEvent.error(failed);
    act(() => jest.runAllTimers());
    expect(onError).toHaveBeenCalledTimes(errors);
    expect(film() === failed).toBe(errors > 0);
  }
  jest.useRealTimers();
});
