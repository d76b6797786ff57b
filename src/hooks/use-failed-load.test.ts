import { act, renderHook } from '@testing-library/react';

import { useFailedLoad } from './use-failed-load';

function connect(isOnline: boolean) {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  act(() => void window.dispatchEvent(new Event(isOnline ? 'online' : 'offline')));
}

test('blames the connection only when there is none, and tries again when it or the person returns', () => {
  const retry = jest.fn();
  const { result } = renderHook(() => useFailedLoad(retry));
  expect(result.current).toMatch(/went wrong/);
  connect(false);
  expect(result.current).toMatch(/offline/);
  expect(retry).not.toHaveBeenCalled();
  connect(true);
  expect(retry).toHaveBeenCalledTimes(1);
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(retry).toHaveBeenCalledTimes(2);
});
