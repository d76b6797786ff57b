import { useState } from 'react';

import { useDidUpdate } from '@/hooks/use-did-update';
import { useRead } from '@/hooks/use-read';
import { useWithNews } from '@/hooks/use-with-news';

/**
 * What a section shows, read when it appears and whenever `key` changes. A load that fails, or gives nothing, leaves what
 * is there.
 */
export function useContent<Content>(
  load: (held?: Content) => Promise<Content | undefined>,
  key: string | number = '',
) {
  const [loaded, setContent] = useState<Content>();
  const content = useWithNews(loaded);
  const [settledKey, setSettledKey] = useState<string | number>();

  useRead(
    key,
    () => load(content),
    (answer) => {
      if (answer !== undefined) setContent(answer);
      setSettledKey(key);
    },
  );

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
