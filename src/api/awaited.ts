/** The abort signal for calls that start now. */
let waiting: AbortSignal | undefined;

export const signalOfWaiting = () => waiting;

/**
 * Runs a screen's load with an abort signal for all calls that start before its first `await`; later calls
 * can't be cancelled. Start shared loads without a signal: others may be waiting for them.
 */
export function awaitedUntil<Result>(signal: AbortSignal | undefined, read: () => Result): Result {
  const before = waiting;
  waiting = signal;
  try {
    return read();
  } finally {
    waiting = before;
  }
}
