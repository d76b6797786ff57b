/** The signal of whoever waits for the calls that begin right now. */
let waiting: AbortSignal | undefined;

export const signalOfWaiting = () => waiting;

/**
 * Runs a read of a screen: aborting the signal cancels every call to the service that begins before the read first
 * waits. What it asks for after that ends by itself. Others may wait for a read that is shared: that begins without a signal.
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
