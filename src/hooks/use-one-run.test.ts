import { act, renderHook } from '@testing-library/react';

import { useOneRun } from './use-one-run';

const fail = () => {
  throw new Error('Broken');
};

it('runs one task at a time, even before the next render', async () => {
  const { result } = renderHook(useOneRun);
  const task = jest.fn(async () => 'saved');
  const { run } = result.current;
  const outcomes = await act(() => Promise.all([run(task), run(task)]));
  expect(outcomes).toEqual(['saved', undefined]);
  expect(task).toHaveBeenCalledTimes(1);
});

it.each([
  ['rejects', async () => fail()],
  ['throws at once', fail],
])('is ready again after a task that %s', async (_, task) => {
  const { result } = renderHook(useOneRun);
  await act(() => expect(result.current.run(task)).rejects.toThrow('Broken'));
  expect(result.current.isRunning).toBe(false);
  await act(() => expect(result.current.run(async () => 'saved')).resolves.toBe('saved'));
});
