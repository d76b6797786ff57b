import { useEffect, useEffectEvent } from 'react';

import { awaitedUntil } from '@/api/awaited';

import { useRetries } from './retries';

const isNothing = (answer: unknown) =>
  answer === undefined || answer === null || (Array.isArray(answer) && !answer.length);

/**
 * Loads what a screen shows: once for each `key`, and not at all while that is null. `take` gets the response, or
 * undefined if the request failed. A failed or empty read is repeated when the connection or the person is back, or
 * somebody pulls to refresh. On a new key or unmount, running requests are aborted and `take` isn't called.
 */
export function useRead<Answer>(
  key: string | number | null,
  read: () => Promise<Answer | undefined>,
  take: (answer: Answer | undefined) => void,
) {
  const [attempt, fail] = useRetries();
  const begin = useEffectEvent(read);
  const end = useEffectEvent((answer?: Answer) => {
    if (isNothing(answer)) fail();
    take(answer);
  });

  useEffect(() => {
    if (key === null) return;
    const closing = new AbortController();
    const finish = (answer?: Answer) => {
      if (!closing.signal.aborted) end(answer);
    };
    awaitedUntil(closing.signal, () => begin()).then(finish, () => finish());
    return () => closing.abort();
  }, [key, attempt]);
}

/** The same for data that the store holds for many screens: calls `load` while it is missing. */
export function useLoadMissing(isMissing: boolean, load: () => Promise<void>) {
  useRead(isMissing ? 'missing' : null, load, () => {});
}
