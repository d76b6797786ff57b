import { act, renderHook } from '@testing-library/react';

import { post } from '@/api/post';

import { retryFailed } from './retries';
import { useRead } from './use-read';

interface Props {
  name: string | null;
}

/** A fake `fetch` whose responses the test sends; aborted requests reject, as in browsers. */
function openLine() {
  const calls: { path: string; signal: AbortSignal; reply: (json: unknown) => void; fail: () => void }[] = [];
  globalThis.fetch = ((url: string, { signal }: { signal: AbortSignal }) =>
    new Promise((resolve, reject) => {
      signal.addEventListener('abort', () => reject(new Error('Aborted')));
      calls.push({
        path: new URL(url).pathname,
        signal,
        reply: (json) => resolve({ status: 200, headers: new Headers(), json: async () => json }),
        fail: () => reject(new TypeError('Failed to fetch')),
      });
    })) as unknown as typeof fetch;
  return calls;
}

const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 0)));

async function open(name: Props['name']) {
  const calls = openLine();
  const take = jest.fn();
  const read = (path: string | null) => async () => (await post<{ data?: string[] }>(`/${path}`))?.data;
  const hook = renderHook(({ name }: Props) => useRead(name, read(name), take), { initialProps: { name } });
  await settle();
  return { ...hook, calls, take };
}

test('what brought nothing is read again at the next chance, and what came is not', async () => {
  const { calls, take } = await open('a');
  calls[0].fail();
  await settle();
  expect(take).toHaveBeenLastCalledWith(undefined);
  expect(calls).toHaveLength(1);
  act(() => retryFailed());
  await settle();
  expect(calls).toHaveLength(2);

  // The connection returns before the request that it interrupted has failed.
  act(() => retryFailed());
  calls[1].fail();
  await settle();
  expect(calls).toHaveLength(3);
  calls[2].reply({ data: ['b'] });
  await settle();
  expect(take).toHaveBeenLastCalledWith(['b']);
  act(() => retryFailed());
  await settle();
  expect(calls).toHaveLength(3);
});

test('a call that nobody waits for any more is cancelled, and its answer counts no more', async () => {
  const { calls, take, rerender, unmount } = await open('a');
  rerender({ name: 'b' });
  await settle();
  expect(calls.map(({ path, signal }) => [path.at(-1), signal.aborted])).toEqual([
    ['a', true],
    ['b', false],
  ]);
  calls[0].reply({ data: ['old'] });
  unmount();
  await settle();
  expect(calls[1].signal.aborted).toBe(true);
  expect(take).not.toHaveBeenCalled();
});
