import { announce } from './index';

test('a text comes into a region that is already there, where screen readers hear it; of a burst the last', () => {
  jest.useFakeTimers();
  announce('Position: 2 / 3');
  announce('Position: 3 / 3');
  const region = document.querySelector('[role=status]');
  expect(region?.textContent).toBe('');
  jest.advanceTimersByTime(200);
  expect(region?.textContent).toBe('Position: 3 / 3');
  jest.useRealTimers();
});
