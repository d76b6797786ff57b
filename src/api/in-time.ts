/** Longer than a service, or a gateway before it, takes to give up. */
const PATIENCE = 90_000;

/**
 * Runs a call that is cancelled when it takes too long. Phones would wait for ever for a connection that has silently died,
 * and with them everyone whose turn comes after the call.
 */
export async function inTime<Reply>(call: (signal: AbortSignal) => Promise<Reply>): Promise<Reply> {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), PATIENCE);
  try {
    return await call(patience.signal);
  } finally {
    clearTimeout(timer);
  }
}
