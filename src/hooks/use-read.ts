import { useEffect, useEffectEvent } from 'react';

import { awaitedUntil } from '@/api/awaited';

import { useRetries } from './retries';

const isNothing = (answer: unknown) =>
  answer === undefined || answer === null || (Array.isArray(answer) && !answer.length);

/**
 * How a screen reads what it shows: once for each `key`, and not at all while that is null. `take` gets the answer, or
 * undefined when there was none. What brought nothing is read again when the connection is back or somebody pulls a
 * page; when the key changes or the screen goes, calls that still run are cancelled and `take` hears no more of them.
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

/** The same for what the store holds for many screens: `load` brings it there while it is missing. */
export function useLoadMissing(isMissing: boolean, load: () => Promise<void>) {
  useRead(isMissing ? 'missing' : null, load, () => {});
}
