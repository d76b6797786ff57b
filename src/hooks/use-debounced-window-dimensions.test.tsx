import { act, renderHook } from '@testing-library/react';
import { useWindowDimensions } from 'react-native';
import { Provider } from 'react-redux';

import { store } from '@/store/store';

import { useDebouncedWindowDimensions } from './use-debounced-window-dimensions';

jest.mock('@/platform/device', () => ({ deviceType: 'Desktop' }));

const setWindowWidth = (width: number) =>
  act(() => {
    Object.defineProperty(document.documentElement, 'clientWidth', { value: width, configurable: true });
    window.dispatchEvent(new Event('resize'));
  });

test('on a computer the width is capped at once and otherwise follows a window that has rested', () => {
  jest.useFakeTimers();
  setWindowWidth(1500);
  const { result } = renderHook(
    () => ({ live: useWindowDimensions().width, ...useDebouncedWindowDimensions() }),
    {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    },
  );
  expect(result.current).toMatchObject({ live: 1500, width: 1366 });

  setWindowWidth(1200);
  act(() => jest.advanceTimersByTime(900));
  setWindowWidth(1100);
  act(() => jest.advanceTimersByTime(900));
  expect(result.current).toMatchObject({ live: 1100, width: 1366 });
  act(() => jest.advanceTimersByTime(100));
  expect(result.current.width).toBe(1100);
});
