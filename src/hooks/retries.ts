import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

/** How often there was reason to hope that what failed will come now. */
let chances = 0;
const listeners = new Set<() => void>();

const countChances = () => chances;

function follow(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The connection is back, or somebody has pulled a page: everything that failed to load is tried again. */
export function retryFailed() {
  chances += 1;
  listeners.forEach((listener) => listener());
}

/**
 * For what can fail to load: `const [attempt, fail] = useRetries()`. After `fail()`, `attempt` changes with the next chance,
 * or at once if that came while the failed load was still running.
 */
export function useRetries(): [attempt: number, fail: () => void] {
  const [load, setLoad] = useState(() => ({ attempt: chances, hasFailed: false }));
  const attempt = useSyncExternalStore(follow, load.hasFailed ? countChances : () => load.attempt);
  if (attempt !== load.attempt) setLoad({ attempt, hasFailed: false });
  return [attempt, () => setLoad((held) => ({ ...held, hasFailed: true }))];
}

/** For what stands as it is after a failure, with a button to try again: the next chance does so, too. */
export function useRetry(hasFailed: boolean, retry: () => void) {
  const run = useEffectEvent(retry);
  useEffect(() => (hasFailed ? follow(() => run()) : undefined), [hasFailed]);
}

/** Whether the one with this key failed to load, for what stands in its place until it is tried again. */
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
