import { act, fireEvent, render } from '@testing-library/react';
import { View } from 'react-native';

import { Pager } from './pager';

const WIDTH = 400;

const onPageChange = jest.fn();
const draw = (page: number) => (
  <Pager
    page={page}
    onPageChange={onPageChange}
    renderPages={() => [0, 1, 2, 3].map((key) => <View key={key} />)}
  />
);

beforeEach(() => {
  jest.useFakeTimers();
  onPageChange.mockClear();
  Object.defineProperty(document.documentElement, 'clientWidth', { value: WIDTH, configurable: true });
  window.dispatchEvent(new Event('resize'));
});
afterEach(() => jest.useRealTimers());

test.each([
  ['right after a slide', { target: 1, slide: [0.5, 1], swipe: [1.2, 1.7], rest: 0, reached: 2 }],
  ['that stops a slide', { target: 3, slide: [0.2, 0.9], swipe: [1.2, 1], rest: 300, reached: 1 }],
])('follows a swipe %s', (_, { target, slide, swipe, rest, reached }) => {
  const { container, rerender } = render(draw(0));
  const list = container.firstElementChild!;
  Object.defineProperty(list, 'scrollWidth', { value: 4 * WIDTH });
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const scroll = (place: number) => {
    pass(20);
    list.scrollLeft = place * WIDTH;
    fireEvent.scroll(list);
  };

  rerender(draw(target));
  slide.forEach(scroll);
  expect(onPageChange).not.toHaveBeenCalled();
  fireEvent.wheel(list);
  swipe.forEach(scroll);
  pass(rest);
  expect(onPageChange.mock.calls).toEqual([[reached]]);
});
