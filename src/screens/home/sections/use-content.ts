import { useEffect, useEffectEvent, useState } from 'react';

import { useDidUpdate } from '@/hooks/use-did-update';

/**
 * What a section shows, read when it appears and whenever `key` changes. A load that fails, or gives nothing,
 * leaves what is there.
 */
export function useContent<Content>(
  load: (held?: Content) => Promise<Content | undefined>,
  key: string | number = '',
) {
  const [content, setContent] = useState<Content>();
  const [settledKey, setSettledKey] = useState<string | number>();

  const read = useEffectEvent(() => load(content));
  useEffect(() => {
    let isNewest = true;
    const keep = (answer?: Content) => {
      if (!isNewest) return;
      if (answer !== undefined) setContent(answer);
      setSettledKey(key);
    };
    read().then(keep, () => keep());
    return () => {
      isNewest = false;
    };
  }, [key]);

  return { content, isLoading: settledKey !== key };
}

/** How often Home has begun to load its structure anew since the section appeared. */
export function useRefreshCount(isRefreshing: boolean) {
  const [count, setCount] = useState(0);
  useDidUpdate(() => {
    if (isRefreshing) setCount((held) => held + 1);
  }, [isRefreshing]);
  return count;
}
