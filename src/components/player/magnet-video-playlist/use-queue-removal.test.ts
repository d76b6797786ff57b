import { act, renderHook } from '@testing-library/react';

import { systemAlert } from '@/platform/system-alert';

import { LEAVING_MS, useQueueRemoval } from './use-queue-removal';

jest.mock('@/platform/system-alert');
jest.mock('@/platform/short-toast');

test('what plays by the time of the answer stays in the queue', () => {
  jest.useFakeTimers();
  const remove = jest.fn();
  const works = [{ id: 1 }, { id: 2, channelID: 10 }, { id: 2, channelID: null }];
  const { result, rerender } = renderHook(({ current }) => useQueueRemoval(current, remove), {
    initialProps: { current: works[0] },
  });
  result.current.ask(works.slice(1));
  const [, , buttons] = jest.mocked(systemAlert).mock.lastCall!;
  rerender({ current: works[2] });
  act(() => buttons!.find(({ text }) => text === 'Remove')!.onPress!());
  act(() => void jest.advanceTimersByTime(LEAVING_MS));
  expect(systemAlert).toHaveBeenLastCalledWith('Current video cannot be removed');
  expect(remove).toHaveBeenCalledWith([works[1]]);
});
