import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

/** Incremented whenever failed loads should be retried. */
let chances = 0;
const listeners = new Set<() => void>();

const countChances = () => chances;

function follow(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Retries everything that failed to load: the connection or the person is back, or somebody has pulled to refresh. */
export function retryFailed() {
  chances += 1;
  listeners.forEach((listener) => listener());
}

/**
 * For what can fail to load: `const [attempt, fail] = useRetries()`. After `fail()`, `attempt` changes at the next
 * `retryFailed`, or at once if that was called while the failed load was still running.
 */
export function useRetries(): [attempt: number, fail: () => void] {
  const [load, setLoad] = useState(() => ({ attempt: chances, hasFailed: false }));
  const attempt = useSyncExternalStore(follow, load.hasFailed ? countChances : () => load.attempt);
  if (attempt !== load.attempt) setLoad({ attempt, hasFailed: false });
  return [attempt, () => setLoad((held) => ({ ...held, hasFailed: true }))];
}

/** For a failed load with a retry button: the next `retryFailed` retries it, too. */
export function useRetry(hasFailed: boolean, retry: () => void) {
  const run = useEffectEvent(retry);
  useEffect(() => (hasFailed ? follow(() => run()) : undefined), [hasFailed]);
}

/** Whether the item with this key failed to load, to show a placeholder until it is retried. */
export function useFailure(key?: string | number): [hasFailed: boolean, fail: () => void] {
  const [attempt, fail] = useRetries();
  const [failed, setFailed] = useState<{ key: typeof key; attempt: number }>();
  return [
    failed !== undefined && failed.key === key && failed.attempt === attempt,
    () => {
      setFailed({ key, attempt });
      fail();
    },
  ];
}
