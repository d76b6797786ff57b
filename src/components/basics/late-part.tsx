import { type ComponentType, useEffect, useState } from 'react';

import { offerUpdate } from '@/alerts/offer-update';

const RETRY_MS = 3000;

/** A component whose code is loaded on its first render. A failed download is retried until it succeeds. */
export function latePart<Props extends object>(fetchPart: () => Promise<ComponentType<Props>>) {
  let fetched: ComponentType<Props> | undefined;

  return function LatePart(props: Props) {
    const [Part, setPart] = useState(() => fetched);
    const [attempt, setAttempt] = useState(0);

    useEffect(() => {
      if (Part) return;
      let retry: ReturnType<typeof setTimeout>;
      let isWaiting = true;
      fetchPart().then(
        (component) => {
          fetched = component;
          if (isWaiting) setPart(() => component);
        },
        () => {
          if (!isWaiting) return;
          retry = setTimeout(() => setAttempt(attempt + 1), RETRY_MS);
          if (attempt === 0) void offerUpdate();
        },
      );
      return () => {
        isWaiting = false;
        clearTimeout(retry);
      };
    }, [Part, attempt]);

    return Part ? <Part {...props} /> : null;
  };
}
