/*
 * Checks that reads of one id are shared, that a hanging one is given up after a while, and that a
 * caller's abort signal doesn't reach a shared read.
 */
import { awaitedUntil, signalOfWaiting } from '@/api/awaited';

import { shareReads } from './share-reads';

test('a call that never ends holds up nobody for long', async () => {
  jest.useFakeTimers();
  const answers = [new Promise<string>(() => {}), Promise.resolve('second'), Promise.resolve('third')];
  let calls = 0;
  const read = shareReads((_id: number) => answers[calls++]);
  const all = Promise.all([read(1), read(1), read(1)]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(calls).toBe(1);
  await jest.advanceTimersByTimeAsync(9000);
  // After 5000 ms the second read starts, and its result also settles the first call, whose own
  // read never ends.
  expect(await all).toEqual(['second', 'second', 'second']);
  expect(await read(1)).toBe('third');
  jest.useRealTimers();
});

test('nobody who shares a read can cancel it for the others', () => {
  const signals: unknown[] = [];
  const read = shareReads(async (_id: number) => signals.push(signalOfWaiting()));
  awaitedUntil(new AbortController().signal, () => void read(1));
  expect(signals).toEqual([undefined]);
});
